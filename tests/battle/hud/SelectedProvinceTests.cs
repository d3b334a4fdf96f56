using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class SelectedProvinceTests
{
    private const int Home = 5, Barracks = 6, Enemy = 7, Desert = 8;

    private readonly List<string> _diary = [];
    private readonly Dictionary<int, ProvinceMark> _marks = [];
    private readonly Stub<IUserTroopsMover> _mover = new();
    private readonly SelectedProvince _selection;
    private IBattleCommand? _createdCommand = new Stub<IBattleCommand>().Object;

    public SelectedProvinceTests()
    {
        _mover.Do(nameof(IUserTroopsMover.GetAvailableTroopsBranches), (int province) => province switch
        {
            Home => [TroopsBranch.Land, TroopsBranch.Navy],
            Desert => [],
            _ => (IReadOnlyList<TroopsBranch>)[TroopsBranch.Air],
        });
        _mover.Do(nameof(IUserTroopsMover.CanPerformMove),
            (int source, int destination, TroopsBranch _) => source == Home && destination == Enemy);
        _mover.Do(nameof(IUserTroopsMover.AddTroopsCommand),
            (int _, int _, TroopsBranch _, UserTroopsMoveCreatedDelegate done) => done(_createdCommand));
        var marks = new Stub<IProvincesMarks>().Do(nameof(IProvincesMarks.Mark), Mark);
        _selection = new SelectedProvince(_mover.Object, marks.Object, new Stub<IRangesRenderer>().Object, new InputService());
        _selection.OnStateChanged += () => _diary.Add($"{_selection.id} {_selection.activeTroopsBranch}");
        _selection.OnSelectionCancelled += province => _diary.Add($"not {province} but {_selection.id}");
    }

    [Fact]
    public void Clicks_on_one_province_go_through_its_branches_and_end_the_selection()
    {
        Click(Home, Home, Home);
        Assert.Equal(["5 Land", "5 Navy", "not 5 but -1"], _diary);
    }

    [Fact]
    public void Click_on_a_reachable_province_moves_and_on_another_one_selects()
    {
        Click(Home, Enemy, Barracks, Desert);
        Assert.Equal(["5 Land", "5 Land", "not 5 but -1", "6 Air", "not 6 but -1"], _diary);
        Assert.Equal(1, _mover.Calls.Count(call => call == nameof(IUserTroopsMover.AddTroopsCommand)));
    }

    [Fact]
    public void Abandoned_move_changes_nothing()
    {
        _createdCommand = null;
        Click(Home, Enemy);
        Assert.Equal(["5 Land"], _diary);
        Assert.Equal(Home, _selection.id);
    }

    [Fact]
    public void A_destination_without_room_does_not_look_open()
    {
        _mover.With(nameof(IUserTroopsMover.GetTroopsPossibleDestinations), new Stub<ITroopsPossibleDestinations>()
            .With<IReadOnlyList<int>>(nameof(ITroopsPossibleDestinations.provincesIds), [Enemy, Barracks]).Object);

        Click(Home);

        Assert.Equal((ProvinceMark.FullDestination, ProvinceMark.Destination), (_marks[Barracks], _marks[Enemy]));
    }

    [Fact]
    public void Click_beside_the_map_ends_the_selection()
    {
        Click(Home, -1, -1);
        Assert.Equal(["5 Land", "not 5 but -1"], _diary);
    }

    private void Mark(IReadOnlyList<int> provinces, ProvinceMark mark)
    {
        foreach (var province in provinces)
            _marks[province] = mark;
    }

    private void Click(params int[] provinces)
    {
        foreach (var province in provinces)
            _selection.HandleNewProvinceSelectionAttempt(province);
    }
}
