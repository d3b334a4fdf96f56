using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

public sealed class ForceTests
{
    private const int Fights = 30;

    /// <summary>Infantry, tanks and their health: first of the attackers, then of the defenders.</summary>
    [Theory]
    [InlineData(6, 0, 85, 5, 0, 85, true)]
    [InlineData(5, 0, 85, 6, 0, 85, false)]
    [InlineData(10, 0, 85, 0, 4, 85, false)] // as strong, but infantry hardly harms tanks
    [InlineData(0, 4, 85, 9, 0, 85, true)]
    [InlineData(0, 3, 85, 12, 0, 85, false)]
    [InlineData(9, 0, 58, 6, 0, 85, false)] // stronger, but too weary to live to the end
    [InlineData(6, 0, 85, 8, 0, 60, true)]
    [InlineData(6, 3, 85, 9, 0, 85, true)]
    [InlineData(7, 0, 85, 4, 2, 85, false)]
    [InlineData(6, 2, 85, 5, 2, 85, true)]
    [InlineData(3, 0, 55, 3, 0, 55, false)] // nobody is left to move in
    public void Foresees_who_wins(
        int infantry, int tanks, int health, int defendingInfantry, int defendingTanks, int defendersHealth, bool wins)
    {
        var victories = 0;
        for (var seed = 1; seed <= Fights; seed++)
        {
            using var battle = new SmallBattlePlan { Dice = new ScriptedRandom(seed) }
                .Put(infantry, Infantry, Place.RedBorder).Put(tanks, Tanks, Place.RedBorder)
                .Put(defendingInfantry, Infantry, Place.BlueBorder).Put(defendingTanks, Tanks, Place.BlueBorder).Begin();
            var attackers = Gather(battle, Place.RedBorder, health);
            var superiority = attackers.GetSuperiorityOver(Gather(battle, Place.BlueBorder, defendersHealth));
            Assert.True(wins ? superiority > 130 : superiority < 75, $"The forecast is {superiority} %");

            battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
            if (battle.Apply().Single().combat!.aggressorWin)
                victories++;
        }
        Assert.True(wins ? victories > 0.8 * Fights : victories < 0.2 * Fights, $"{victories} of {Fights} attacks succeed");
    }

    private static Force Gather(SmallBattle battle, int provinceId, int health)
    {
        foreach (var unit in battle.UnitsAt(provinceId))
            unit.ApplyDamage(unit.os - health);
        return Force.Of(battle.Battle.GetProvinceTroops(provinceId));
    }
}
