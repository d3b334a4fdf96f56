using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Bench;

/// <summary>Whether Germany's western garrisons hold while her user is busy in Poland. For wars in which she gets no orders.</summary>
internal sealed class IdleGermanyFigures : WarFigures
{
    /// <summary>The last turn in which the garrisons should hold out.</summary>
    public const int LastTurn = 5;

    private readonly List<bool> _holds = [];

    public override void BeginWar(ComputerWar war)
    {
        _holds.Add(true);
        war.Battle.OnProvinceOwnerChanged += (loser, winner, province) =>
            _holds[^1] &= (loser, winner) != (Germany, France) || war.Battle.IsWaterProvince(province);
    }

    public override IEnumerable<WarRow> GetRows() =>
        [WarRow.Share($"France takes no German province by turn {LastTurn}", _holds, least: 8)];
}
