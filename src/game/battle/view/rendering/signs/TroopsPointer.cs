namespace MapRoom.BattleView;

/// <summary>The sign that bobs above troops, unhurriedly: it says where to go on, and the player may be reading still.</summary>
public static class TroopsPointer
{
    private const float BobSeconds = 4, Middle = 6, Reach = 4;

    /// <summary>Its height over the marker, in pixels of the style.</summary>
    public static float GetRise(float time) => Middle + Reach * MathF.Sin(time / BobSeconds * MathF.Tau);
}
