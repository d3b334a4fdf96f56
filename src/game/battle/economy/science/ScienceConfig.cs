namespace MapRoom.Economy;

/// <summary>The asset "configs/science": what each set of troops can research.</summary>
public sealed record ScienceConfig(ScienceUnionParameters[] unions);
