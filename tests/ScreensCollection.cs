namespace MapRoom.Tests.Kit;

/// <summary>The interface library keeps its state for the whole process, so tests with screens run one after another.</summary>
[CollectionDefinition("Screens", DisableParallelization = true)]
public sealed class ScreensCollection;
