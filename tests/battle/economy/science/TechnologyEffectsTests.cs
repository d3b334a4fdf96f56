using MapRoom.Tests.Kit;
using static MapRoom.Economy.TechnologyType;
using static MapRoom.Tests.Kit.SmallScience;

namespace MapRoom.Tests.Battle;

public sealed class TechnologyEffectsTests
{
    private const ScienceTreeType Tree = ScienceTreeType.Science;

    /// <summary>Every number of a country that a technology can change.</summary>
    private static readonly Dictionary<string, Func<SmallBattle, int, float>> Numbers = new()
    {
        ["projects"] = (battle, country) => battle.ScienceOf(country).canStartTechnologiesAmount,
        ["price"] = (battle, country) => FirstOf(battle, country, ScienceTreeType.Fleet).price,
        ["fleet turns"] = (battle, country) => FirstOf(battle, country, ScienceTreeType.Fleet).duration,
        ["science turns"] = (battle, country) => FirstOf(battle, country, Tree).duration,
        ["tanks' price"] = (battle, country) => HirePrice(battle, country, ReinforcementsType.LandTroops, TroopsUnitType.Tanks),
        ["ships' price"] = (battle, country) => HirePrice(battle, country, ReinforcementsType.NavyTroops, TroopsUnitType.Submarine),
        ["landing's price"] = (battle, country) => HirePrice(battle, country, ReinforcementsType.LandingTroops, TroopsUnitType.Tanks),
        ["cooldown"] = (battle, country) => EconomyOf(battle, country).GetHireReinforcementsCooldown("", TroopsUnitType.Tanks, 5),
        ["disbanding"] = (battle, country) => EconomyOf(battle, country).GetResourcesForDissolution(100, TroopsBranch.Land),
        ["income"] = (battle, country) => battle.Get<IPlayersTurnIncomeCounter>().GetTurnIncomeFor(battle.PlayerOf(country)),
        ["tanks' attack"] = (battle, country) =>
            TanksOf(battle, country).GetParameterCurrentValue(TroopsParameters.HardAttack, -1, combatInfo: null),
        ["tanks' defence"] = (battle, country) =>
            TanksOf(battle, country).GetParameterCurrentValue(TroopsParameters.GroundDef, -1, combatInfo: null),
        ["tanks' level"] = (battle, country) => TanksOf(battle, country).GetLevelCurrentValue(),
        ["most points"] = (battle, country) => DiplomacyOf(battle, country).GetMaxDiplomacyPoints(50),
        ["points a turn"] = (battle, country) => DiplomacyOf(battle, country).GetDiplomacyPointsIncome(3),
        ["truce's chance"] = (battle, country) => DiplomacyOf(battle, country).GetChanceOfSuccessAction(0.5f, DiplomacyAction.OfferTruce),
        ["peace's chance"] = (battle, country) => DiplomacyOf(battle, country).GetChanceOfSuccessAction(0.5f, DiplomacyAction.OfferPeace),
        ["truce's price"] = (battle, country) => DiplomacyOf(battle, country).GetDiplomacyActionPrice(10, DiplomacyAction.OfferTruce),
        ["war's cost"] = (battle, country) =>
            battle.Get<IReadinessBonusesRepository>()
                .GetFinalReadinessChangeFor(-12, ReadinessChangeAction.StartWar, country, Nation.Green),
    };

    [Theory]
    [InlineData(IncreaseScienceLevel, """{"amount":1}""", "projects 2")]
    [InlineData(DecreaseResearchTime, """{"trees":["All"],"amount":5}""", "fleet turns 1, science turns 1")]
    [InlineData(DecreaseResearchTime, """{"trees":["Military"],"amount":1}""", "fleet turns 2")]
    [InlineData(DecreaseResearchTime, """{"trees":["Economy","Science"],"amount":1}""", "science turns 2")]
    [InlineData(DecreaseResearchPrice, """{"amount":15}""", "price 85")]
    [InlineData(DecreaseHirePrice, """{"type":"All","amount":10}""", "tanks' price 90, ships' price 90")]
    [InlineData(DecreaseHirePrice, """{"type":"Tanks","amount":10}""", "tanks' price 90")]
    [InlineData(DecreaseHirePrice, """{"type":"Fleet","amount":10}""", "ships' price 90")]
    [InlineData(DecreaseHirePrice, """{"type":"Landing","amount":25}""", "landing's price 75")]
    [InlineData(DecreaseHireCooldown, """{"amount":1}""", "cooldown 4")]
    [InlineData(IncreaseDissolutionResources, """{"amount":20}""", "disbanding 120")]
    [InlineData(IncreaseResourcesIncome, """{"amount":10}""", "income 33")]
    [InlineData(Military, """{"unit_types":["Tanks"],"parameter":["HardAttack"],"amount":3,"level_up":true}""",
        "tanks' attack 33, tanks' level 2")]
    [InlineData(Military, """{"unit_types":[0,3],"parameter":[5],"amount":1}""", "tanks' defence 10")]
    [InlineData(Military, """{"unit_types":["Infantry"],"parameter":["HardAttack"],"amount":3,"level_up":true}""", "")]
    [InlineData(IncreaseMaxDiplomacyPoints, """{"amount":10}""", "most points 60")]
    [InlineData(IncreaseDiplomacyPointsIncome, """{"amount":2}""", "points a turn 5")]
    [InlineData(IncreaseChanceOfSuccessAction, """{"amount":25}""", "truce's chance 0.75, peace's chance 0.75")]
    [InlineData(IncreaseChanceOfSuccessAction, """{"amount":25,"actions":["OfferPeace"]}""", "peace's chance 0.75")]
    [InlineData(ReduceDiplomacyActionPrice, """{"amount":20,"actions":["OfferTruce","AcceptTruce"]}""", "truce's price 8")]
    [InlineData(ReduceStartWarFatigue, """{"amount":2}""", "war's cost -10")]
    [InlineData(TechnologyType.Empty, "", "")]
    public void A_technology_changes_the_numbers_that_it_names_and_only_for_its_country(
        TechnologyType type, string parameters, string changes)
    {
        using var battle = new SmallBattlePlan().WithTree(Tree, Tech(1, type, parameters)).WithTree(ScienceTreeType.Fleet, Tech(1)).Begin();
        var reds = Read(battle, Nation.Red);
        var blues = Read(battle, Nation.Blue);

        battle.Research(Tree, 1);

        Assert.Equal(changes, string.Join(", ", Read(battle, Nation.Red).Except(reds)));
        Assert.Equal(blues, Read(battle, Nation.Blue));
    }

    /// <summary>The row of a second technology: at the start, when a first one of its kind is researched, and when it is itself.</summary>
    [Theory]
    [InlineData(IncreaseResourcesIncome, "", 4, 6, "6% | 6% (total 10.2%) | 6%")]
    [InlineData(DecreaseResearchPrice, "", 8, 10.5f, "10.5% | 10.5% (total 18.5%) | 10.5%")]
    [InlineData(DecreaseResearchPrice, "", 10, 8, "8% | 8% (total 18%) | 8%")]
    [InlineData(DecreaseHireCooldown, "", 1, 3, "3 | 3 (total 4) | 3")]
    [InlineData(DecreaseHirePrice, ""","type":"Fleet" """, 5, 6, "6% | 6% (total 11%) | 6%")]
    [InlineData(DecreaseResearchTime, ""","trees":["Military"]""", 1, 2, "2 | 2 (total 3) | 2")]
    [InlineData(ReduceDiplomacyActionPrice, "", 10, 25, "25% | 25% (total 35%) | 25%")]
    [InlineData(IncreaseChanceOfSuccessAction, ""","actions":["OfferPeace"]""", 8, 10, "10% | 10% (total 18%) | 18%")]
    [InlineData(Military, ""","unit_types":["Tanks"],"parameter":["SoftAttack"]""", 1, 2, "54 (+2) | 55 (+2) | 55")]
    public void The_details_tell_the_total_in_the_unit_of_their_row(
        TechnologyType type, string rest, float first, float second, string expected)
    {
        using var battle = new SmallBattlePlan().WithTree(Tree, Tech(1, type, WithAmount(first)), Tech(2, type, WithAmount(second)))
            .Begin();
        var rows = new List<string> { Row() };
        foreach (var index in new[] { 1, 2 })
        {
            battle.Research(Tree, index);
            rows.Add(Row());
        }

        Assert.Equal(expected, string.Join(" | ", rows));

        string WithAmount(float amount) => $$"""{"amount":{{amount.ToString(CultureInfo.InvariantCulture)}}{{rest}}}""";

        string Row() => battle.Technology(Tree, 2).logic!.GetParametersInfo()[0].parameterValue.Replace("science/ID_TOTAL", "total");
    }

    [Fact]
    public void The_best_value_of_a_unit_counts_what_is_not_researched_yet()
    {
        using var battle = new SmallBattlePlan()
            .WithTree(Tree, Tech(1, Military, """{"unit_types":["Tanks"],"parameter":["HardAttack"],"amount":3}""")).Begin();

        Assert.Equal(33, TanksOf(battle, Nation.Red).GetParameterMaxValue(TroopsParameters.HardAttack));
    }

    private static string[] Read(SmallBattle battle, int country) =>
        [.. Numbers.Select(number => $"{number.Key} {number.Value(battle, country).ToString(CultureInfo.InvariantCulture)}")];

    private static IScienceTechnologyInfo FirstOf(SmallBattle battle, int country, ScienceTreeType tree) =>
        battle.ScienceOf(country).GetScienceTree(tree).allTechs[0];

    private static int HirePrice(SmallBattle battle, int country, ReinforcementsType kind, TroopsUnitType units) =>
        EconomyOf(battle, country).GetReinforcementsHirePrice("", kind, units, 100);

    private static IEconomyBonusesProvider EconomyOf(SmallBattle battle, int country) =>
        battle.Get<IEconomyBonusesRepository>().GetProviderForCountry(country)!;

    private static IDiplomacyBonusesProvider DiplomacyOf(SmallBattle battle, int country) =>
        battle.Get<IDiplomacyBonusesRepository>().GetProviderForCountry(country)!;

    private static ICountryUnitData TanksOf(SmallBattle battle, int country) =>
        battle.Get<ITroopsUnitsFactory>().GetUnitInfo(TroopsUnitType.Tanks, country)!;
}
