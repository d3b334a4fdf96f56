namespace MapRoom.World;

/// <summary>One piece of scenery, or a group of them when it has no template. Groups stand before their members.</summary>
public sealed record DecalLayout(
    string decalObjectName,
    string decalTemplateKeyName,
    string decalParentObjectName,
    float[] decalLocalPosition,
    float[] decalLocalRotation,
    float[] decalLocalScale);
