using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class TroopsSelectorTests : IDisposable
{
    private readonly TestedGame _game = new();
    private readonly TroopsSelector _selector;
    private readonly List<int[]?> _answers = [];

    public TroopsSelectorTests()
    {
        _game.WaitForWindow("GdrpDialog");
        _selector = new TroopsSelector(_game.Get<IGuiWidgetLoader>(), new Stub<ILendedDivisionsController>().Object);
    }

    /// <summary>Three of five units have their orders, but there is room for two.</summary>
    [Fact]
    public void Picks_no_more_than_find_room()
    {
        Show(BattleCommandType.Attack, 2, CreateUnits(5, busy: 3));
        _game.Click("TroopsSelectorWidget/unitsButtons3");
        _game.Click("TroopsSelectorWidget/unitsButtons0");
        _game.Click("TroopsSelectorWidget/unitsButtons4");
        _game.Click("TroopsSelectorWidget/acceptedButton");
        Assert.Equal([1, 4], Assert.Single(_answers)!);
    }

    [Fact]
    public void Somebody_must_be_picked()
    {
        Show(BattleCommandType.Attack, 2, CreateUnits(2, busy: 1));
        _game.Click("TroopsSelectorWidget/unitsButtons0");
        Assert.ThrowsAny<Exception>(() => _game.Click("TroopsSelectorWidget/acceptedButton"));
        _game.Press(Key.Escape);
        Assert.Null(Assert.Single(_answers));
    }

    [Fact]
    public void Surplus_units_are_left_out()
    {
        Show(BattleCommandType.Lend, 20, CreateUnits(15, busy: 0));
        _game.Click("TroopsSelectorWidget/acceptedButton");
        Assert.Equal(Enumerable.Range(0, 12), Assert.Single(_answers)!);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    public void Every_title_has_room_beside_its_counter(string language)
    {
        _game.Get<TextBook>().SetLanguage(language);
        foreach (var type in Enum.GetValues<BattleCommandType>())
        {
            Show(type, places: 12, CreateUnits(12, busy: 12));
            _game.Pass(0.5f);
            Assert.Empty(CutTexts.In(_game.ControlAt("TroopsSelectorWidget")));
            _game.Press(Key.Escape);
        }
    }

    public void Dispose()
    {
        _selector.Dispose();
        _game.Dispose();
    }

    private void Show(BattleCommandType type, int places, IPlayerArmyTroopsUnit[] units)
    {
        _selector.Show(type, units, places, (selected, picked) => _answers.Add(selected ? [.. picked.Select(unit => unit.id)] : null));
        _game.WaitForWindow("TroopsSelectorWidget");
    }

    private static IPlayerArmyTroopsUnit[] CreateUnits(int count, int busy) =>
        [.. Enumerable.Range(0, count).Select(id => new Stub<IPlayerArmyTroopsUnit>()
        .With(nameof(IPlayerArmyTroopsUnit.id), id)
        .With(nameof(IPlayerArmyTroopsUnit.os), 85)
        .With(nameof(IPlayerArmyTroopsUnit.state), id < busy ? TroopsUnitState.WaitingForMove : TroopsUnitState.Idle)
        .Object)];
}
