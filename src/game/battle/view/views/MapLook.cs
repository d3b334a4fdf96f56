using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>How much the picture has of each level's style. Everything blends while the camera zooms, so nothing jumps.</summary>
/// <param name="Tint">Share of the owner's colour, the same along the border, light on the relief.</param>
/// <param name="Relief">Height of the terrain; 0 is a flat map.</param>
/// <param name="Objects">Figures and scenery.</param>
/// <param name="Political">The political map, from 0 to 1.</param>
public readonly record struct MapLook(Vector3 Tint, float Relief, float Objects, float TownNames, float CountryNames, float Political)
{
    private static readonly (float Field, Vector3 Tint)[] Tints =
    [
        (35, new(0.16f, 0.60f, 1)), (60, new(0.20f, 0.55f, 0.62f)), (75, new(0.20f, 0.55f, 0.62f)),
        (92, new(0.86f, 0.86f, 0.34f)), (110, new(0.86f, 0.86f, 0.34f)), (120, new(0.86f, 0.86f, 0.18f)),
    ];

    /// <summary>Whether signs lie on the flat map (1) or in the landscape (0).</summary>
    public float FlatSigns => Math.Clamp(1 - 4 * Relief, 0, 1);

    /// <summary>Wide angles would pull mountains apart, so the ground is a plane in the flat levels.</summary>
    public bool IsFlat => Relief <= 0;

    /// <summary>The landscape sinks while the camera turns to straight down, where nobody can see it.</summary>
    public static MapLook At(float fieldOfView, float pitch) => new(
        FindTint(fieldOfView),
        Relief: 1 - Fade(pitch, 74, 89),
        Objects: 1 - Fade(pitch, 84, 89),
        TownNames: 1 - Fade(fieldOfView, 78, 85),
        CountryNames: Fade(fieldOfView, 112, 118),
        Political: Fade(fieldOfView, 82, 90));

    private static Vector3 FindTint(float fieldOfView)
    {
        var i = 0;
        while (i < Tints.Length - 2 && Tints[i + 1].Field < fieldOfView)
            i++;
        return Vector3.Lerp(Tints[i].Tint, Tints[i + 1].Tint, Fade(fieldOfView, Tints[i].Field, Tints[i + 1].Field));
    }

    private static float Fade(float value, float from, float to) => Math.Clamp((value - from) / (to - from), 0, 1);
}
