using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class UnitCardTests : IDisposable
{
    private const string Card = nameof(UnitDetailsViewWidget), FirstUnit = "ProvinceTroopsDetailsView/unlockedUnitsGroup/0";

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
    public void The_unit_of_an_ally_cannot_be_disbanded()
    {
        var provinceId = battle.GetPlayer(EuropeNation.UnitedKingdom)!.army.troopsProvinces.First(id => CountLand(id) > 0);
        _game.Get<ISelectedProvince>().SwitchTo(provinceId, TroopsBranch.Land);

        OpenCard();

        Assert.False(_game.IsShown($"{Card}/releaseUnitButton"));
    }

    public void Dispose() => _game.Dispose();

    private int CountLand(int provinceId) => battle.GetProvinceTroops(provinceId)?.GetUnitsTotal(TroopsBranch.Land) ?? 0;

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
