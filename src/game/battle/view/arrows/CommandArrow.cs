using System.Numerics;
using MapRoom.Commands;

namespace MapRoom.BattleView;

/// <summary>The mark of a pending command on the map. A landing has no source: its mark stands at the destination.</summary>
public sealed record CommandArrow(
    int sourceProvinceId, int destinationProvinceId, BattleCommandType commandType, Vector3 sourceCenter, Vector3 destinationCenter,
    float shownTime)
{
    public bool isLanding => sourceProvinceId < 0;

    /// <summary>Of a landing's mark.</summary>
    public ScreenPlace? screenPlace { get; set; }

    /// <summary>Landings on one province share their mark.</summary>
    public bool Marks(int source, int destination) =>
        destinationProvinceId == destination && (isLanding ? source < 0 : sourceProvinceId == source);
}
