using MapRoom.Tests.Kit;

// The test host loads the tests by itself. A test that kills the game starts this program to have one.
if (args is [nameof(KilledGame), var folder])
    KilledGame.Play(folder);
