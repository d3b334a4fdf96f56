using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class UnitCardTests : IDisposable
{
    private const string Card = nameof(UnitDetailsViewWidget), FirstUnit = "ProvinceTroopsDetailsView/unlockedUnitsGroup/0";
    private const string WaitNotice = "ProvinceTroopsDetailsView/othersWaitLabel";

    private readonly TestedGame _game = new(battle: new BattleStart("Europe1939", EuropeNation.France));

    public UnitCardTests() => _game.WaitForBattle();

    private IBattle battle => _game.Get<IBattle>();

    [Fact]
    public void Units_are_disbanded_for_what_the_question_promises_and_leave_the_map()
    {
        var provinceId = battle.userPlayer.army.troopsProvinces
            .First(id => CountLand(id) > 0 && battle.GetProvinceTroops(id)!.GetUnitsTotal(TroopsBranch.Air) == 0);
        _game.Station(TroopsUnitType.Infantry, provinceId, count: 2);
        var marker = _game.Get<BattleWorldView>().troopsItems.First(item => item.provinceId == provinceId).infoPanel;
        _game.Get<ISelectedProvince>().SwitchTo(provinceId, TroopsBranch.Land);

        DisbandFirstUnit();
        Assert.Equal(("ProvinceTroopsDetailsView", 1), (_game.TopWindow, marker.amount));
        DisbandFirstUnit();

        Assert.Equal(("BattleHudWidget", 0), (_game.TopWindow, CountLand(provinceId)));
        Assert.DoesNotContain(_game.Get<BattleWorldView>().troopsItems,
            item => item.provinceId == provinceId && item.Node.IsActive && item.infoPanel.isVisible);
    }

    [Fact]
    public void The_name_of_a_unit_neither_marks_it_as_chosen_nor_covers_the_map()
    {
        var provinceId = battle.userPlayer.army.troopsProvinces.First(id => CountLand(id) > 0);
        _game.Get<ISelectedProvince>().SwitchTo(provinceId, TroopsBranch.Land);
        _game.WaitForWindow("ProvinceTroopsDetailsView");
        _game.Click(FirstUnit);
        _game.Pass(0.5f);
        var bar = ControlPath.BoundsOf(_game.ControlAt("ProvinceTroopsDetailsView"));
        var name = ControlPath.BoundsOf(_game.ControlAt("ProvinceTroopsDetailsView/unitHint"));

        Assert.True(_game.IsShown("ProvinceTroopsDetailsView/unitHint"));
        Assert.True(name.Top > ControlPath.BoundsOf(_game.ControlAt(FirstUnit)).Bottom && bar.Contains(name), $"{name} in {bar}");
        Assert.InRange(bar.Bottom - name.Bottom, 6, 12); // its letters reached the frame
        Assert.False(_game.IsOn(FirstUnit));
    }

    [Fact]
    public void Aircraft_that_wait_for_the_order_of_the_troops_are_not_passed_over_in_silence()
    {
        var (source, destination) = FindWay(isFromAirfield: true);
        var selection = _game.Get<ISelectedProvince>();
        selection.SwitchTo(source, TroopsBranch.Land);
        _game.WaitForWindow("ProvinceTroopsDetailsView");
        Assert.False(_game.IsShown(WaitNotice));

        selection.TryMoveActiveTroopsTo(destination);
        _game.Pass(0.1f);

        Assert.True(_game.IsShown(WaitNotice));
        Assert.InRange(WidthOf(WaitNotice), 1, 2 * WidthOf(FirstUnit)); // a bar of one unit must not grow over the provinces beside it
    }

    [Fact]
    public void Units_that_stay_behind_while_their_neighbours_move_are_not_passed_over_in_silence_either()
    {
        var (source, destination) = FindWay(isFromAirfield: false);
        _game.Station(TroopsUnitType.Infantry, source, count: 2);
        var selection = _game.Get<ISelectedProvince>();
        selection.SwitchTo(source, TroopsBranch.Land);
        selection.TryMoveActiveTroopsTo(destination);
        _game.WaitForWindow("ProvinceTroopsDetailsView");
        Assert.False(_game.IsShown(WaitNotice));

        var command = _game.Get<IBattleCommandsQueue>().GetCommandFrom(source)!;
        command.ReplaceParticipantsBy([command.participants[0]]);
        selection.SwitchTo(source, TroopsBranch.Land);

        Assert.True(_game.IsShown(WaitNotice));
    }

    [Fact]
    public void The_unit_of_an_ally_cannot_be_disbanded()
    {
        var provinceId = battle.GetPlayer(EuropeNation.UnitedKingdom)!.army.troopsProvinces.First(id => CountLand(id) > 0);
        _game.Get<ISelectedProvince>().SwitchTo(provinceId, TroopsBranch.Land);

        OpenCard();

        Assert.False(_game.IsShown($"{Card}/releaseUnitButton"));
    }

    public void Dispose() => _game.Dispose();

    private int CountLand(int provinceId) => battle.GetProvinceTroops(provinceId)?.GetUnitsTotal(TroopsBranch.Land) ?? 0;

    private int WidthOf(string control) => ControlPath.BoundsOf(_game.ControlAt(control)).Width;

    private (int Source, int Destination) FindWay(bool isFromAirfield)
    {
        var mover = _game.Get<IUserTroopsMover>();
        foreach (var source in battle.userPlayer.army.troopsProvinces)
            if (battle.GetProvinceTroops(source)!.HasIdleUnitsIn(TroopsBranch.Air) == isFromAirfield)
                foreach (var target in mover.GetTroopsPossibleDestinations(source, TroopsBranch.Land)?.provincesIds ?? [])
                    if (battle.IsUserProvince(target) && mover.CanPerformMove(source, target, TroopsBranch.Land))
                        return (source, target);
        throw new InvalidOperationException("France has no such troops that can move");
    }

    private void OpenCard()
    {
        _game.WaitForWindow("ProvinceTroopsDetailsView");
        _game.Click(FirstUnit);
        _game.Click(FirstUnit);
        _game.WaitForWindow(Card);
    }

    private void DisbandFirstUnit()
    {
        var before = battle.userPlayer.availableResources;
        OpenCard();
        _game.Click($"{Card}/releaseUnitButton");
        var question = _game.TextOf("QuestionDialog/label");
        _game.Click("QuestionDialog/yes");
        _game.Pass(0.5f);
        Assert.Contains($" {battle.userPlayer.availableResources - before} resources", question, StringComparison.Ordinal);
    }
}
