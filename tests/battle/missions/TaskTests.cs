using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class TaskTests
{
    /// <summary>Each goal before and after the Reds take the Blues' border, and what it then still counts.</summary>
    [Theory]
    [InlineData(TaskType.CaptureProvinces, """{"provincesIds":[3,4],"shouldBeOwned":true}""", 1, false, 0, true)]
    [InlineData(TaskType.CaptureProvinces, """{"amount":2,"shouldBeOwned":true,"provincesFilter":"land"}""", 2, false, 1, false)]
    [InlineData(TaskType.CaptureProvinces, """{"provincesIds":[4]}""", 1, true, 0, false)]
    [InlineData(TaskType.CountriesLostProvinces, """{"countryId":3,"provincesIds":[4,5]}""", 2, false, 1, false)]
    [InlineData(TaskType.CountriesLostProvinces, """{"countryId":3,"provincesFilter":"land"}""", 3, false, 2, false)]
    [InlineData(TaskType.DecreaseCountryProvinces, """{"countryId":3,"amount":2,"provincesFilter":"land"}""", 1, false, 0, true)]
    [InlineData(TaskType.DestroyCountries, """{"countriesIds":[3]}""", 1, false, 1, false)]
    [InlineData(TaskType.OccupyProvinces, """{"provincesIds":[4],"turns":1,"isVictoryConditions":true}""", 1, false, 1, false)]
    [InlineData(TaskType.IncreaseIncome, """{"income":40}""", 10, false, 0, true)]
    public void Follows_the_battle(TaskType type, string parameters, int before, bool isPerformedBefore, int after, bool isPerformedAfter)
    {
        using var battle = Begin();
        var goal = Goals.Create(battle, type, parameters);
        Assert.Equal((before, isPerformedBefore), (goal.counter, goal.IsConditionPerformed()));

        battle.Battle.OccupyProvince(Place.BlueBorder, battle.Reds);
        goal.UpdateCounter();

        Assert.Equal((after, isPerformedAfter), (goal.counter, goal.IsConditionPerformed()));
    }

    [Fact]
    public void Provinces_must_be_held_without_a_break()
    {
        using var battle = Begin();
        var goal = Goals.Create(battle, TaskType.OccupyProvinces, """{"provincesIds":[3],"turns":2,"isVictoryConditions":true}""");
        battle.EndTurn();
        Assert.Contains("1", goal.GetFullDescription(isPerformed: false), StringComparison.Ordinal); // shown without a check in between

        battle.Battle.OccupyProvince(Place.RedBorder, battle.Blues);
        battle.Battle.OccupyProvince(Place.RedBorder, battle.Reds);
        battle.EndTurn();

        Assert.False(goal.IsConditionPerformed());
        battle.EndTurn();
        Assert.True(goal.IsConditionPerformed());
    }

    /// <summary>The mission asked to take the province when the battle was stored.</summary>
    [Theory]
    [InlineData(Place.RedBorder, true)]
    [InlineData(Place.BlueBorder, false)]
    public void A_province_that_had_to_be_taken_is_held_only_by_its_owner(int province, bool isHeld)
    {
        using var battle = Begin();
        var state = new MemoryStream();
        Goals.Create(battle, TaskType.CaptureProvinces, $$"""{"provincesIds":[{{province}}],"shouldBeOwned":true}""")
            .SaveInternalStateTo(new BinaryWriter(state));
        battle.EndTurn();
        var goal = Goals.Create(
            battle, TaskType.OccupyProvinces, $$"""{"provincesIds":[{{province}}],"turns":1,"isVictoryConditions":true}""");

        state.Position = 0;
        goal.RestoreInternalStateFrom(new BinaryReader(state));

        Assert.Equal(isHeld, goal.IsConditionPerformed());
    }

    [Fact]
    public void A_group_shows_its_first_open_goal_and_tells_of_each_done_one()
    {
        using var battle = Begin();
        var group = Goals.Create(battle, Goals.Group(TaskType.AndTaskGroup,
            Goals.Leaf(TaskType.CaptureProvinces, """{"provincesIds":[4],"shouldBeOwned":true}""", 1),
            Goals.Leaf(TaskType.HoldOut, """{"countryId":2,"turns":5}""", 2)));
        var done = 0;
        group.OnSubtaskCompleted += () => done++;

        battle.Battle.OccupyProvince(Place.BlueBorder, battle.Reds);
        Assert.False(group.IsConditionPerformed());
        Assert.True(group.UpdateCounter());
        Assert.Equal((1, 5, "HoldOut"), (done, group.counter, group.counterType));

        battle.Battle.OccupyProvince(Place.BlueBorder, battle.Blues);
        group.IsConditionPerformed();
        Assert.True(group.UpdateCounter());
        Assert.Equal((1, "CaptureProvinces"), (group.counter, group.counterType));
        battle.Battle.OccupyProvince(Place.BlueBorder, battle.Reds);
        group.IsConditionPerformed();
        Assert.Equal(2, done); // lost and taken again
    }

    [Fact]
    public void A_goal_is_lost_with_the_country_whose_units_it_counts_but_one_of_several_ways_is_not_all()
    {
        using var battle = Begin();
        var destroy = Goals.Leaf(TaskType.DestroyDivisions, """{"countryId":3,"amount":5,"isVictoryConditions":true}""", 1);
        var done = Goals.Leaf(TaskType.DestroyDivisions, """{"countryId":3,"amount":0,"isVictoryConditions":true}""", 2);
        var capture = Goals.Leaf(TaskType.CaptureProvinces, """{"provincesIds":[4],"shouldBeOwned":true}""", 3);
        ITask[] goals =
        [
            Goals.Create(battle, Goals.Group(TaskType.AndTaskGroup, capture, destroy)),
            Goals.Create(battle, Goals.Group(TaskType.AndTaskGroup, capture, done)),
            Goals.Create(battle, Goals.Group(TaskType.OrTaskGroup, capture, destroy)),
        ];
        Assert.DoesNotContain(goals, goal => goal.isLost);

        foreach (var province in battle.Blues.GetAllProvinces("land"))
            battle.Battle.OccupyProvince(province, battle.Greens);

        Assert.Equal([true, false, false], goals.Select(goal => goal.isLost));
    }

    [Fact]
    public void A_stored_group_goes_on_where_it_was()
    {
        using var battle = Begin();
        var goals = Goals.Group(TaskType.AndTaskGroup,
            Goals.Leaf(TaskType.HoldOut, """{"countryId":2,"turns":3}""", 1),
            Goals.Leaf(TaskType.CaptureProvinces, """{"provincesIds":[3],"shouldBeOwned":true}""", 2));
        var group = Goals.Create(battle, goals);
        group.IsConditionPerformed();
        var state = new MemoryStream();
        group.SaveInternalStateTo(new BinaryWriter(state));
        Assert.Equal("02000000" + "01000000" + "00" + "00000000" + "01" + "00000000", Convert.ToHexString(state.ToArray()));

        battle.EndTurn();
        var restored = Goals.Create(battle, goals);
        state.Position = 0;
        restored.RestoreInternalStateFrom(new BinaryReader(state));

        Assert.Equal(2, restored.counter);
    }

    [Fact]
    public void A_goal_of_a_country_that_does_not_play_is_an_error()
    {
        using var battle = Begin();
        var error = Assert.Throws<InvalidDataException>(() => Goals.Create(battle, TaskType.HoldOut, """{"countryId":0,"turns":3}"""));
        Assert.Contains("country 0", error.Message, StringComparison.Ordinal);
    }

    [Fact]
    public void A_goal_inside_itself_is_an_error()
    {
        using var battle = Begin();
        var circle = new TaskParameters(1, TaskType.AndTaskGroup, "", "circle", [1]);
        Assert.Throws<InvalidDataException>(() =>
            Goals.Create(battle, new FullTaskParameters(new(0, TaskType.AndTaskGroup, "", "root", [1]), [circle])));
    }

    private static SmallBattle Begin() => new SmallBattlePlan { Installers = { new Goals() } }.Begin();
}
