namespace MapRoom.BattleView;

/// <summary>A figure as its file says it. The panel's place is in world units from the middle of the base.</summary>
public sealed record TroopsUnitModelFile(
    string name,
    float scale,
    TroopsSetType set,
    TroopsUnitType type,
    int level,
    float[] panel,
    int triangles,
    Dictionary<string, SolidPoint[]> points,
    SolidPart[] parts,
    Dictionary<string, SolidClip> clips);
