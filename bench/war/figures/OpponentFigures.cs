using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Bench;

/// <summary>Whether the great powers are worth fighting: they dare something, hold their capitals and spend what they earn.</summary>
internal sealed class OpponentFigures(string scenario) : WarFigures
{
    private const int EarlyTurn = 10, HoardTurn = 40, LargeArmy = 20;

    private static readonly int[] GreatPowers = [Germany, SovietUnion, UnitedKingdom, France, Italy];

    private readonly List<double> _hoards = [];
    private readonly HashSet<int> _attacked = [];
    private List<Capital> _capitals = [];
    private int _wars, _attacks, _failures, _capitalTurns, _emptyTurns, _walkovers, _earlyFalls;

    public override void BeginWar(ComputerWar war)
    {
        _wars++;
        _capitals = [.. FindCapitals(war)];
        war.Battle.OnCurrentPlayerChanged += _attacked.Clear;
        war.Get<IBattleCommandsQueue>().OnCommandAdded += command => NoteAttack(command, war.Battle);
        war.Get<IBattleCommandsQueue>().OnCommandPerformed += CountAttack;
    }

    public override void EndTurn(ComputerWar war, int turn)
    {
        _capitals.RemoveAll(capital => HasFallen(capital, turn, war));
        foreach (var capital in _capitals)
        {
            capital.Garrison = CountFighters(capital.ProvinceId, war.Battle);
            capital.Army = war.Battle.GetPlayer(capital.CountryId)!.army.troopsProvinces
                .Sum(province => CountFighters(province, war.Battle));
            _capitalTurns++;
            _emptyTurns += capital.Garrison == 0 ? 1 : 0;
        }
        if (turn == HoardTurn)
            _hoards.Add(GetLargestHoard(war));
    }

    public override IEnumerable<WarRow> GetRows()
    {
        yield return WarRow.Between("Attacks on defended provinces that fail, %", Percentage(_failures, _attacks), least: 5, most: 20);
        yield return WarRow.Between("Turns of great powers with an empty capital, %", Percentage(_emptyTurns, _capitalTurns), 0, most: 10);
        yield return PerWar("Capitals of great powers taken without a fight, a war", _walkovers, most: 0.2);
        if (scenario == "Europe1939")
            yield return PerWar($"Capitals of great powers lost before turn {EarlyTurn}, a war", _earlyFalls, most: 0.1);
        if (_hoards.Count > 0)
            yield return WarRow.Between($"Turns of income the richest has in hand at turn {HoardTurn}", _hoards.Average(), 0, most: 5);
    }

    private static double Percentage(int part, int whole) => 100.0 * part / Math.Max(1, whole);

    private WarRow PerWar(string name, int count, double most) => WarRow.Between(name, (double)count / _wars, least: 0, most);

    private static IEnumerable<Capital> FindCapitals(ComputerWar war)
    {
        foreach (var province in war.Get<IProvincesRepository>().All())
            if (province.isCapital && GreatPowers.Contains(province.initialOwnerCountryId))
                yield return new Capital(province.id, province.initialOwnerCountryId);
    }

    /// <summary>An army of some size could have defended the capital.</summary>
    private bool HasFallen(Capital capital, int turn, ComputerWar war)
    {
        if (war.Battle.GetProvinceOwnerId(capital.ProvinceId) == capital.CountryId)
            return false;
        _walkovers += capital is { Garrison: 0, Army: >= LargeArmy } ? 1 : 0;
        _earlyFalls += turn < EarlyTurn ? 1 : 0;
        return true;
    }

    private void NoteAttack(IBattleCommand command, IBattle battle)
    {
        if (command is { type: BattleCommandType.Attack, participants: [{ troopsBranch: TroopsBranch.Land }, ..] }
            && CountFighters(command.destinationProvinceId, battle) > 0)
            _attacked.Add(command.destinationProvinceId);
    }

    private void CountAttack(IBattleCommandsExecutionResult result)
    {
        if (result is not { usedTroopsBranch: TroopsBranch.Land, combat: { combatType: BattleCommandType.Attack } combat }
            || !_attacked.Remove(result.commandDestinationProvince))
            return;
        _attacks++;
        _failures += combat.aggressorWin ? 0 : 1;
    }

    private static int CountFighters(int provinceId, IBattle battle)
    {
        var total = 0;
        foreach (var unit in battle.GetProvinceTroops(provinceId).Units(TroopsBranch.Land))
            total += unit.IsArtillery() ? 0 : 1;
        return total;
    }

    private static double GetLargestHoard(ComputerWar war)
    {
        var richest = war.Players.All().Where(player => !player.isDestroyed && player != war.Battle.userPlayer)
            .MaxBy(player => player.availableResources)!;
        return richest.availableResources / (double)Math.Max(1, war.Get<IPlayersTurnIncomeCounter>().GetTurnIncomeFor(richest));
    }

    private sealed class Capital(int provinceId, int countryId)
    {
        public int ProvinceId { get; } = provinceId;

        public int CountryId { get; } = countryId;

        /// <summary>At the end of the last turn.</summary>
        public int Garrison { get; set; }

        public int Army { get; set; }
    }
}
