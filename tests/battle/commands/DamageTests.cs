using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public class DamageTests
{
    [Theory]
    [InlineData(10, 10, 1, 1, false, new[] { 0, -1, -3, -5 })]
    [InlineData(20, 5, 1, 1, true, new[] { 14, 12, 10, 8 })]
    [InlineData(10, 0, -1, 0, false, new[] { 10, 11, 12, 13 })]
    [InlineData(7, 3, 1, 1, false, new[] { 4, 3, 2, 1 })] // 6.3 - 3.3 + 0.5 lies just below 3.5 in single precision
    public void Depends_on_the_draw(int attack, int defence, int attackSign, int defenceSign, bool bestDefence, int[] damages)
    {
        var combat = new DistantBlowCombat(new Stub<IBattle>().Object, new ScriptedRandom().Then(0, 1, 2, 3, 4),
            new Stub<ICombatDamageInfluence>().Object);
        combat.SetExecutionState(new BattleCombatExecutionState(null!, null!, null!));
        int Draw() => combat.GetDamage(attack, defence, attackSign, defenceSign, -0.3f, bestDefence);

        Assert.Equal(damages, Enumerable.Range(0, 4).Select(_ => Draw()).ToArray());
        Assert.Throws<InvalidOperationException>(() => Draw()); // the random range excludes 4
    }

    [Theory]
    [InlineData(true, 10, 78, TroopsUnitType.Tanks)]
    [InlineData(false, 10, 75)]
    [InlineData(true, 10, 78)]
    [InlineData(true, 15, 74)]
    [InlineData(true, 0, 85)]
    public void Is_less_in_an_armed_province(bool armed, int damage, int health, TroopsUnitType defender = TroopsUnitType.Infantry)
    {
        var plan = new SmallBattlePlan()
            .Put(1, TroopsUnitType.Infantry, Place.RedBorder)
            .Put(1, defender, Place.BlueBorder)
            .Change(Place.BlueBorder, province => province with { armed = armed });
        plan.ChangeUnits(unit => unit with { softAttack = damage, hardAttack = damage, groundDefence = 0 });
        plan.Dice.Then(0, 0, 0, 0);
        using var battle = plan.Begin();

        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        battle.Apply();

        Assert.Equal([health], battle.HealthAt(Place.BlueBorder));
    }
}
