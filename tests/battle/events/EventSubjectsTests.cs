using MapRoom.Tests.Kit;
using static MapRoom.Tests.Battle.TestEvents;

namespace MapRoom.Tests.Battle;

/// <summary>The Reds fight the Blues, who are allied with the Greens. The Greens are the strongest, the Reds the weakest.</summary>
public sealed class EventSubjectsTests : IDisposable
{
    private static readonly SubjectParameters Enemies = Anybody with { relationsToUser = CountriesRelations.Enemy };

    private static readonly Dictionary<string, (SubjectParameters Filter, int Main, int[] Expected)> Subjects = new()
    {
        ["everybody"] = (Anybody, User, [Nation.Red, Nation.Blue, Nation.Green]),
        ["enemies"] = (Enemies, User, [Nation.Blue, Nation.Green]),
        ["enemies of a computer player"] = (Enemies, Nation.Green, [Nation.Red]),
        ["enemies next door"] = (Enemies with { isPlayerNeighbour = true }, User, [Nation.Blue]),
        ["the alliance next door"] = (Enemies with { isPlayerNeighbour = true, isAlliance = true }, User, [Nation.Blue, Nation.Green]),
        ["lone countries are no alliance"] = (Enemies with { isAlliance = true }, Nation.Blue, []),
        ["allies of the friendless"] = (Anybody with { relationsToUser = CountriesRelations.Ally }, User, []),
        ["fixed, doubled and absent"] = (Countries(User, 77, Nation.Red, Nation.Green), User, [Nation.Red, Nation.Green]),
        ["fixed with allies"] = (Countries(User) with { isAlliance = true }, Nation.Green, [Nation.Blue, Nation.Green]),
        ["the strongest"] =
            (Anybody with { minAmount = 1, maxAmount = 1, isMilitaryPowerImportant = true, militaryPower = -1 }, User, [Nation.Green]),
    };

    private static readonly EventProvincesParameters AllProvinces = NoProvinces with { minAmount = -1 };

    /// <summary>The first subject is the Reds, the second the Blues.</summary>
    private static readonly Dictionary<string, (EventProvincesParameters Filter, int[] Expected)> Provinces = new()
    {
        ["none"] = (NoProvinces, []),
        ["fixed, whatever the filters"] = (AllProvinces with { specificProvincesIds = [Place.Marsh], isKey = true }, [Place.Marsh]),
        ["own key provinces"] = (AllProvinces with { isKey = true, ownerIndex = 0 }, [Place.RedCapital]),
        ["their border"] = (AllProvinces with { ownerIndex = 1, neighbourIndex = 0 }, [Place.BlueBorder, Place.BluePort]),
        ["seas"] = (AllProvinces with { isOcean = true }, [Place.WestSea, Place.MiddleSea, Place.EastSea]),
        ["more than there are"] = (NoProvinces with { isKey = true, ownerIndex = 1, minAmount = 2, maxAmount = 2 }, [Place.BlueCapital]),
    };

    private readonly SmallBattle _battle = new SmallBattlePlan().Allied(Nation.Blue, Nation.Green)
        .Put(1, TroopsUnitType.Infantry, Place.BlueCapital).Put(5, TroopsUnitType.Infantry, Place.GreenCapital).Begin();

    public static TheoryData<string> SubjectCases => [.. Subjects.Keys];

    public static TheoryData<string> ProvinceCases => [.. Provinces.Keys];

    [Theory]
    [MemberData(nameof(SubjectCases))]
    public void Countries_are_chosen_by_their_filter(string name)
    {
        var (filter, main, expected) = Subjects[name];

        var chosen = _battle.Get<IEventSubjectGenerator>().GenerateSubject(new SubjectInfo(filter), main);

        Assert.Equal(expected, chosen.Select(player => player.country.id));
    }

    [Theory]
    [MemberData(nameof(ProvinceCases))]
    public void Provinces_are_chosen_by_their_filter(string name) =>
        Assert.Equal(Provinces[name].Expected, ChooseProvinces(Provinces[name].Filter));

    [Fact]
    public void Drawn_provinces_differ() =>
        Assert.Equal(11, ChooseProvinces(NoProvinces with { minAmount = 11, maxAmount = 11 }).Distinct().Count());

    [Theory]
    [InlineData(1, 2, new[] { 2 })]
    [InlineData(3, -1, new[] { 9, 8, 7 })]
    [InlineData(3, 1, new[] { 1, 2, 3 })]
    [InlineData(3, 0, new[] { 4, 3, 2 })]
    [InlineData(3, 2, new[] { 4, 5, 6 })]
    [InlineData(7, -2, new[] { 4, 3, 2, 1, 0, 5, 6 })]
    [InlineData(9, 0, new[] { 4, 5, 6, 7, 3, 2, 1, 0, 8 })]
    public void The_choice_by_power_stays_inside_the_list(int count, int indicator, int[] expected) =>
        Assert.Equal(expected, MilitaryPowerChoice.ChooseIndexes(total: 10, count, indicator));

    public void Dispose() => _battle.Dispose();

    private IReadOnlyList<int> ChooseProvinces(EventProvincesParameters filter) =>
        _battle.Get<IEventProvinceGenerator>().GenerateProvinces(filter, [_battle.Reds], [_battle.Blues]);
}
