namespace MapRoom.Ai;

/// <summary>
/// Whom a country fears more than all others: in a hard mission it is the user, if they are at war and he isn't much poorer.
/// </summary>
public sealed class MainEnemy(
    IBattleConfig battleConfig, IBattle battle, IProvincesRepository provinces, IPlayersTurnIncomeCounter incomes)
{
    /// <summary>Of the country's own income. An army can be raised, riches can't.</summary>
    private const float LeastIncome = 0.5f;

    private const float MostExtraIncomes = 2;

    /// <summary>Who has lost a sixth of his land earns as much again.</summary>
    private const float ExtraIncomesForAllLand = 6;

    private readonly bool _isHardMission = battleConfig.task.isHard;

    /// <summary>
    /// How many turns of income the country earns besides its own: the more, the worse it is off. Its army would otherwise be gone by
    /// the middle of the mission, since the user's allies fight it too.
    /// </summary>
    public float GetExtraIncomes(IPlayer player)
    {
        if (!IsFearedBy(player) || !battle.AreInEnemiesRelations(player.country.id, battle.userPlayer.country.id))
            return 0;
        var isWeaker = battle.userPlayer.army.GetTroopsPower() > player.army.GetTroopsPower();
        var lostLand = provinces.GetLostShareOfLand(player.country.id, battle);
        return Math.Min(MostExtraIncomes, (isWeaker ? 1 : 0) + (ExtraIncomesForAllLand * lostLand));
    }

    /// <summary>Whether he could come from next door.</summary>
    public bool IsNextTo(int provinceId, IPlayer player)
    {
        if (!_isHardMission)
            return false;
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (battle.userPlayer.IsOwnerOf(neighbour.provinceId) && battle.IsThreat(neighbour, provinceId, player.country.id))
                return IsFearedBy(player);
        return false;
    }

    /// <summary>The user, if they are at war.</summary>
    private bool IsFearedBy(IPlayer player) => _isHardMission
        && incomes.GetTurnIncomeFor(battle.userPlayer) >= LeastIncome * incomes.GetTurnIncomeFor(player);
}
