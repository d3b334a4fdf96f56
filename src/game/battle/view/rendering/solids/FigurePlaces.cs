using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Where figures are drawn.</summary>
public static class FigurePlaces
{
    /// <summary>World units: a plane whose course leads through a mountain skims the trees on it.</summary>
    private const float Clearance = 0.2f;

    /// <summary>On the ground, or above it where troops are carried or fly.</summary>
    public static SolidPlace Find(Vector3 position, ProvinceTroopsUnit3D figure, Func<Vector2, float> heightAt)
    {
        var ground = heightAt(new Vector2(position.X, position.Z));
        var lowest = figure is { isFlying: true, isFalling: false } ? ground + Clearance : ground;
        return new SolidPlace(position with { Y = MathF.Max(position.Y, lowest) }, ground);
    }
}
