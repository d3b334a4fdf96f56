namespace MapRoom.BattleView;

/// <summary>A figure as its file says it. Panel and pointer are in world units from the middle of the base.</summary>
public sealed record TroopsUnitModelFile(
    string name,
    float scale,
    TroopsSetType set,
    TroopsUnitType type,
    int level,
    float[] panel,
    float pointer,
    int triangles,
    Dictionary<string, SolidPoint[]> points,
    SolidPart[] parts,
    Dictionary<string, SolidClip> clips);
