using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class UnitReleaseTests
{
    private const string Question = "battle/ID_CONFIRM_UNIT_RELEASE", CutOff = "battle/ID_CANNOT_RELEASE_UNIT_INSIDE_SMALL_TERRITORY";

    private readonly Stub<ISelectedProvince> _selectedProvince = new();
    private readonly Stub<IMapProvinceElementsRenderer> _mapElements = new();

    /// <summary>The Reds hold three provinces in a row, the sea beside them, and the Greens' port beyond their reach.</summary>
    [Theory]
    [InlineData(Place.RedBorder, 3, true, Question, 0)]
    [InlineData(Place.RedBorder, 3, false, Question, 1)]
    [InlineData(Place.RedBorder, 4, true, CutOff, 1)]
    [InlineData(Place.WestSea, 9, true, Question, 0)]
    public void A_unit_goes_if_it_is_not_cut_off_and_the_user_agrees(
        int provinceId, int landNeeded, bool answer, string dialog, int unitsLeft)
    {
        using var battle = Begin(landNeeded);
        battle.Dialogs.NextAnswer = answer;
        var calls = 0;

        battle.Get<ITroopsUnitsSeller>().SellUnit(battle.UnitsAt(provinceId)[0].id, () => calls++);

        Assert.Equal([dialog], battle.Dialogs.Shown);
        Assert.Equal(unitsLeft, battle.UnitsAt(provinceId).Count);
        Assert.Equal((1 - unitsLeft, 1 - unitsLeft), (calls, battle.Reds.availableResources));
    }

    [Theory]
    [InlineData(false, "battle/ID_CANNOT_RELEASE_UNIT_WITH_PENDING_COMMANDS")]
    [InlineData(true, "battle/ID_CANNOT_RELEASE_LENT_UNIT")]
    public void Only_the_first_refusal_is_told(bool isLent, string refusal)
    {
        using var battle = Begin(landNeeded: 9);
        var unit = battle.UnitsAt(Place.RedBorder)[0];
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        var leases = new Stub<ILendedDivisionsController>().With(nameof(ILendedDivisionsController.IsLended), isLent).Object;
        var validator = new UnitsReleaseValidator(
            [new NoLentReleaseUnitCondition(leases, battle.Dialogs), .. battle.Get<IReadOnlyList<IReleaseUnitCondition>>().Skip(1)]);
        var answers = new List<bool>();

        validator.Validate(battle.Reds, unit, Place.RedBorder, answers.Add);

        Assert.Equal([refusal], battle.Dialogs.Shown);
        Assert.Equal([false], answers);
    }

    [Fact]
    public void A_sea_is_free_once_its_last_ship_is_disbanded()
    {
        using var battle = Begin(landNeeded: 9);
        battle.Reds.army.MoveUnitsTo(Place.WestSea, battle.Recruit(1, TroopsUnitType.Submarine));
        var shown = new List<(string, int)>();
        _selectedProvince.Do(nameof(ISelectedProvince.Clear), () => shown.Add(("no fleet", battle.OwnerOf(Place.WestSea))));
        _mapElements.Do(nameof(IMapProvinceElementsRenderer.SyncProvinceElementsWithBattle),
            (int provinceId, IBattle _) => shown.Add(("its routes", battle.OwnerOf(provinceId))));

        battle.Get<ITroopsUnitsSeller>().SellUnit(battle.UnitsAt(Place.WestSea)[0].id, soldCallback: null);
        Assert.Equal(Nation.Red, battle.OwnerOf(Place.WestSea));
        battle.Get<ITroopsUnitsSeller>().SellUnit(battle.UnitsAt(Place.WestSea)[0].id, soldCallback: null);

        Assert.Equal([("no fleet", Nation.Red), ("its routes", Nation.Neutral)], shown);
    }

    private SmallBattle Begin(int landNeeded)
    {
        var plan = new SmallBattlePlan().Give(Place.GreenPort, Nation.Red).Put(1, TroopsUnitType.Tanks, Place.RedBorder);
        plan.Assets["configs/general_game_parameters"] = new GeneralGameParameters(releaseUnitNativeProvincesAround: landNeeded);
        plan.Assets["configs/release_units_income"] = new UnitsReleaseParameters([]);
        plan.Installers.AddRange(
            [new UnitReleaseInstaller(), new Bindings(BindView)]);
        var battle = plan.Begin();
        battle.Battle.OccupyProvince(Place.WestSea, battle.Reds);
        battle.Reds.army.MoveUnitsTo(Place.WestSea, battle.Recruit(1, TroopsUnitType.Cruiser));
        battle.Reds.availableResources = 0;
        return battle;
    }

    private void BindView(ServiceContainer container)
    {
        container.BindInstance(_selectedProvince.Object);
        container.BindInstance(_mapElements.Object);
    }
}
