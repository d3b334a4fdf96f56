using MapRoom.Tests.Kit;

// The test host does not use this entry point. Crash tests start it to get a game process that they can kill.
if (args is [nameof(KilledGame), var folder])
    KilledGame.Play(folder);
