using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Bench;

/// <summary>What the great powers do with their money, in the turns in which they still hold half as much land as at the start.</summary>
internal sealed class PurchaseFigures(string scenario) : WarFigures
{
    private readonly int[] _greatPowers = [Germany, SovietUnion, UnitedKingdom, scenario == "Europe1944" ? UnitedStates : Italy];
    private readonly List<Spending> _turns = [];
    private List<Purse> _purses = [];

    public override void BeginWar(ComputerWar war) =>
        _purses = [.. _greatPowers.Select(country => new Purse(war.Battle.GetPlayer(country)!, war))];

    public override void EndTurn(ComputerWar war, int turn) => _turns.AddRange(_purses.Select(purse => purse.EndTurn()).OfType<Spending>());

    public override IEnumerable<WarRow> GetRows()
    {
        foreach (var turns in _turns.GroupBy(turn => turn.Country))
        {
            var researches = 10 * turns.Average(turn => turn.Researches);
            var savings = Median(turns.Select(turn => turn.Savings));
            yield return WarRow.Between($"{turns.Key}: units bought in a turn", turns.Average(turn => turn.Units), least: 1.5, most: 4);
            yield return new WarRow($"{turns.Key}: researches begun in ten turns", $"{researches:0.0}", "some", researches > 0);
            yield return WarRow.Between($"{turns.Key}: turns of income in hand, median", savings, least: 0, most: 4);
        }
    }

    /// <param name="Savings">In turns of income, at the start of the next turn: its income is part of them.</param>
    private sealed record Spending(string Country, int Units, int Researches, double Savings);

    /// <summary>Counts what one player buys in one war.</summary>
    private sealed class Purse
    {
        private readonly IPlayer _player;
        private readonly IPlayersTurnIncomeCounter _incomes;
        private readonly int _provincesAtStart;
        private int _units;
        private int _researches;

        public Purse(IPlayer player, ComputerWar war)
        {
            _player = player;
            _incomes = war.Get<IPlayersTurnIncomeCounter>();
            _provincesAtStart = player.GetProvincesCount("land");
            var offers = war.Get<IAiReinforcementsProvider>();
            war.Get<IAiPlayersPaidEntitiesRepository>().OnReinforcementsPaid += (offer, buyer) =>
                _units += buyer == player.country.id ? offers.GetReinforcementsBy(offer, buyer)!.unitsTotal : 0;
            war.Get<IScienceRepository>().GetScienceFor(player.country.id).OnResearchStarted += _ => _researches++;
        }

        /// <summary>Null for a country that is no longer a great power.</summary>
        public Spending? EndTurn()
        {
            var savings = _player.availableResources / (double)_incomes.GetTurnIncomeFor(_player);
            var spending = new Spending(_player.country.localizedName, _units, _researches, savings);
            _units = _researches = 0;
            return _player.GetProvincesCount("land") * 2 >= _provincesAtStart ? spending : null;
        }
    }
}
