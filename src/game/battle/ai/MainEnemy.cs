namespace MapRoom.Ai;

/// <summary>
/// Whom a country fears more than all others: in a hard mission it is the user, if they are at war and he isn't much weaker.
/// </summary>
public sealed class MainEnemy(IBattleConfig battleConfig, IBattle battle)
{
    /// <summary>Of the country's own power.</summary>
    private const float LeastPower = 0.5f;

    private readonly bool _isHardMission = battleConfig.task.isHard;

    /// <summary>Whether he fights the country and is the stronger one, near or far.</summary>
    public bool Overpowers(IPlayer player) => _isHardMission
        && battle.AreInEnemiesRelations(player.country.id, battle.userPlayer.country.id)
        && battle.userPlayer.army.GetTroopsPower() > player.army.GetTroopsPower();

    /// <summary>Whether he could come from next door.</summary>
    public bool IsNextTo(int provinceId, IPlayer player)
    {
        if (!_isHardMission)
            return false;
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (battle.userPlayer.IsOwnerOf(neighbour.provinceId) && battle.IsThreat(neighbour, provinceId, player.country.id))
                return IsStrong(player);
        return false;
    }

    private bool IsStrong(IPlayer player) =>
        battle.userPlayer.army.GetTroopsPower() >= LeastPower * player.army.GetTroopsPower();
}
