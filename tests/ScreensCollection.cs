namespace MapRoom.Tests.Kit;

/// <summary>Myra's state is static, so tests with screens must not run in parallel.</summary>
[CollectionDefinition("Screens", DisableParallelization = true)]
public sealed class ScreensCollection;
