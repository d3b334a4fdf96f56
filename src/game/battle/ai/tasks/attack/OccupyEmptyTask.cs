using MapRoom.Missions;

namespace MapRoom.Ai;

/// <summary>Walks into enemy provinces that nobody defends, if the enemy around them is not too strong.</summary>
public sealed class OccupyEmptyTask(
    VictoryCountdown victoryCountdown, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAttackAiTask(battle, commandsExecutor, random)
{
    /// <summary>The fewest that walk in: a lone unit would be thrown out by the next patrol.</summary>
    private const int LeastUnits = 2;

    private const int LeastUnitsInKeyProvince = 4;

    private const int EvenOdds = 100;

    /// <summary>An empty province needs no more units than can move in.</summary>
    protected override int attackParticipantsLimit => PlayerArmy.MAX_UNITS_IN_DIVISION;

    protected override bool NeighbourSatisfiedAttackConditions(int neighbourProvinceId, int sourceProvinceId) =>
        !battle.GetProvinceTroops(neighbourProvinceId).HasFightingUnits();

    /// <summary>The strength of the enemies that could retake the province.</summary>
    protected override float GetVictimStrength(int victimId, IPlayer player) =>
        battle.GetEnemyNeighboursStrength(victimId, player.country.id);

    /// <summary>As many as can hold the province: a whole army that walks into one leaves all the others around it empty.</summary>
    protected override void SelectAttackers(
        List<IPlayerArmyTroopsUnit> units, int victimId, float wantedSuperiority, IPlayer player)
    {
        Ranking.SortBestFirst(units, unit => unit.strength, unit => unit.id);
        var wantedStrength = GetVictimStrength(victimId, player) * wantedSuperiority / 100;
        var count = Math.Min(units.Count, battle.IsImportant(victimId) ? LeastUnitsInKeyProvince : LeastUnits);
        for (var strength = units.GetRange(0, count).GetStrength(); count < units.Count && strength < wantedStrength; count++)
            strength += units[count].strength;
        units.RemoveRange(count, units.Count - count);
    }

    /// <summary>
    /// A lost home province that stands empty is no matter of luck, and the user's victory must be put off even by troops that
    /// can't stay.
    /// </summary>
    protected override bool ShouldAttack(int victimId, float superiority, SuperiorityChances chances, IPlayer player) =>
        victoryCountdown.IsBrokenBy(victimId)
        || (battle.IsHome(victimId, player.country.id) && superiority >= Math.Min(chances.bottom, EvenOdds))
        || base.ShouldAttack(victimId, superiority, chances, player);
}
