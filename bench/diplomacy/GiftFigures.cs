using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>What the richest ally could give a user who asks for resources, in turns of the user's own income.</summary>
internal sealed class GiftFigures : WarFigures
{
    private static readonly int[] Turns = [20, 40];

    private readonly List<Gift> _gifts = [];

    public override void EndTurn(ComputerWar war, int turn)
    {
        var allies = war.Get<IDiplomacyModel>().GetUserAlliesSortedByRatingIds().Select(ally => war.Battle.GetPlayer(ally)!).ToList();
        if (!Turns.Contains(turn) || war.Battle.userPlayer.isDestroyed || allies.Count == 0)
            return;
        var giver = allies.MaxBy(ally => ally.availableResources)!;
        var income = war.Get<IPlayersTurnIncomeCounter>().GetTurnIncomeFor(war.Battle.userPlayer);
        _gifts.Add(new Gift(turn, giver.availableResources / (double)Math.Max(1, income),
            $"{giver.country.localizedName} to {war.Battle.userPlayer.country.localizedName}"));
    }

    public override IEnumerable<WarRow> GetRows() => _gifts.GroupBy(gift => gift.Turn).OrderBy(gifts => gifts.Key).SelectMany(Describe);

    private static WarRow[] Describe(IGrouping<int, Gift> gifts)
    {
        var greatest = gifts.MaxBy(gift => gift.Incomes)!;
        return
        [
            new WarRow($"Gift at turn {gifts.Key} in turns of income, median", $"{Median(gifts.Select(gift => gift.Incomes)):0.0}"),
            new WarRow($"Greatest gift at turn {gifts.Key}, {greatest.Countries}", $"{greatest.Incomes:0.0}"),
        ];
    }

    private sealed record Gift(int Turn, double Incomes, string Countries);
}
