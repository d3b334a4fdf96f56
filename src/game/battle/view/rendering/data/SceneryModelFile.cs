namespace MapRoom.BattleView;

/// <summary>A piece of scenery or a base as its file says it.</summary>
public sealed record SceneryModelFile(
    string name, float scale, int triangles, float radius, SolidPart[] parts, float top = 0, Dictionary<string, SolidClip>? clips = null);
