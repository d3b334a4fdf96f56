using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class BonusTests
{
    /// <summary>Bonuses are written as a kind and a value; those after a slash come from the same source.</summary>
    [Theory]
    [InlineData(100, "", 100)]
    [InlineData(100, "base 0.2, mod 0.5, exact -30, final -0.1", 135)]
    [InlineData(100, "base -0.7, base -0.7", 0)]
    [InlineData(100, "mod 0.1/0.2", 132)]
    [InlineData(10, "exact -50", 0)]
    [InlineData(-4, "exact 10", 0)]
    [InlineData(0, "exact 5", 0)]
    [InlineData(100, "base 0.2", 120)]
    [InlineData(10, "base 0.05", 11)]
    [InlineData(16777216, "base 0.1", 18454938)]
    [InlineData(int.MaxValue, "base 0.5", int.MaxValue)]
    public void Bonuses_change_an_income(int income, string bonuses, int expected)
    {
        var provider = new EconomyBonusesProvider();
        var source = 0;
        foreach (var group in bonuses.Split(", ", StringSplitOptions.RemoveEmptyEntries))
            Register(provider, group, $"source {source++}");

        Assert.Equal(expected, provider.GetResourcesIncome(income));
    }

    [Fact]
    public void A_price_is_rounded_down_and_an_income_up()
    {
        var provider = new DiplomacyBonusesProvider();
        provider.RegisterBonus(DiplomacyBonusType.DiplomacyActionPrice, new TestBonus("a", BonusMathType.BasePercent, 0.05f));
        provider.RegisterBonus(DiplomacyBonusType.DiplomacyPointsIncome, new TestBonus("a", BonusMathType.BasePercent, 0.05f));

        Assert.Equal((10, 11), (provider.GetDiplomacyActionPrice(10, DiplomacyAction.StartWar), provider.GetDiplomacyPointsIncome(10)));
    }

    [Fact]
    public void A_source_goes_with_its_last_bonus()
    {
        var provider = new EconomyBonusesProvider();
        var bonus = new TestBonus("a", BonusMathType.ModPercent, 0.25f);
        provider.RegisterBonus(EconomyBonusType.ResourcesIncome, bonus);
        Assert.Equal(1.25f, provider.GetBonusValue(EconomyBonusType.ResourcesIncome, "a"));

        provider.UnregisterBonus(EconomyBonusType.ResourcesIncome, bonus);
        Assert.Equal(0, provider.GetBonusValue(EconomyBonusType.ResourcesIncome, "a"));
        provider.RegisterBonus(EconomyBonusType.ResourcesIncome, new TestBonus("a", BonusMathType.Exact, 3));
        Assert.Equal(8, provider.GetResourcesIncome(5));
    }

    [Fact]
    public void Units_bonuses_work_for_one_country_at_once_and_levels_stop_at_the_table()
    {
        using var battle = new SmallBattlePlan().Put(1, TroopsUnitType.Infantry, Place.RedBorder)
            .Put(1, TroopsUnitType.Infantry, Place.BlueBorder).Begin();
        var ours = battle.UnitsAt(Place.RedBorder)[0];
        var theirs = battle.UnitsAt(Place.BlueBorder)[0];
        var bonuses = battle.Get<IUnitsBonusesRepository>().GetRegistatorForCountry(Nation.Red)!;

        bonuses.RegisterBonus(UnitsBonusType.UnitsParameters, new TestBonus("a", BonusMathType.Exact, 4));
        bonuses.RegisterBonus(UnitsBonusType.UnitsLevel, new TestBonus("a", BonusMathType.Exact, 7));

        Assert.Equal((30, 26), (ours.GetSoftAttack(null), theirs.GetSoftAttack(null)));
        Assert.Equal((8, 1), (ours.level, theirs.level));
        Assert.Equal(85 * 1.2f, ours.strength);
        Assert.Equal(6, ours.experience); // 4 with +30 %, rounded up
        Assert.Null(battle.Get<IUnitsBonusesRepository>().GetProviderForCountry(Nation.Guerrillas));
    }

    private static void Register(EconomyBonusesProvider provider, string group, string source)
    {
        var kind = group.Split(' ')[0];
        var values = group.Split(' ')[1];
        var mathType = kind switch
        {
            "base" => BonusMathType.BasePercent,
            "mod" => BonusMathType.ModPercent,
            "final" => BonusMathType.FinalPercent,
            _ => BonusMathType.Exact,
        };
        foreach (var value in values.Split('/'))
            provider.RegisterBonus(EconomyBonusType.ResourcesIncome,
                new TestBonus(source, mathType, float.Parse(value, CultureInfo.InvariantCulture)));
    }

    private sealed record TestBonus(string bonusSource, BonusMathType mathType, float Value) : IBonus
    {
        public float GetBonus<P>(P? parameters) where P : class => Value;
    }
}
