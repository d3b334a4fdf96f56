using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>What a formation is meant to be, and the planes that it has in the air.</summary>
public sealed class AirAttackAnimationState : BaseObject
{
    public Vector3 airportPosition { get; set; }
    public Vector3 targetPosition { get; set; }
    public TroopsSetType troopsSet { get; set; }
    public int planesInAnimation { get; set; }
    public int bombersInAnimation { get; set; }
    public int fightersInAnimation => planesInAnimation - bombersInAnimation;
    public int fightersLevel { get; set; } = 1;
    public int bombersLevel { get; set; } = 1;

    /// <summary>In the order of their take-off.</summary>
    public List<BufferedTroopsUnitModel> activeModels { get; } = [];
}
