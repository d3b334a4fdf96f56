using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>The windows of the real battle tell the truth, and keep the input to themselves.</summary>
[Collection("Screens")]
public sealed class ShownBattleTests : IDisposable
{
    /// <summary>France must take Saarbrücken and Cologne, and keep Paris.</summary>
    private readonly TestedGame _game = new(battle: new BattleStart("Europe1939", EuropeNation.France, missionIndex: 1));

    public ShownBattleTests() => _game.WaitForBattle();

    private IBattle Battle => _game.Get<IBattle>();

    private int GarrisonedProvince => Battle.userPlayer.army.troopsProvinces.First(Battle.IsProvinceCapital);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_goals_stand_under_victory_and_the_dangers_under_defeat()
    {
        _game.Get<IBattleGoals>().Show();
        _game.WaitForWindow(nameof(BattleGoalsWidget));

        Assert.Contains("Saarbrücken", _game.TextOf("BattleGoalsWidget/victoryGoals"), StringComparison.Ordinal);
        Assert.Contains("Paris", _game.TextOf("BattleGoalsWidget/defeatGoals"), StringComparison.Ordinal);
    }

    [Theory]
    [InlineData("music", false, true)]
    [InlineData("sounds", true, false)]
    public void A_switch_of_the_pause_menu_turns_off_what_it_names(string control, bool isMusicOn, bool isSoundsOn)
    {
        Pause();

        _game.Click($"PauseWidget/{control}");

        var volume = _game.Get<IAudioVolumeHandler>();
        Assert.Equal((isMusicOn, isSoundsOn), (volume.isMusicOn, volume.isSoundsOn));
        Assert.Equal((isMusicOn, isSoundsOn), (_game.IsOn("PauseWidget/music"), _game.IsOn("PauseWidget/sounds")));
    }

    [Fact]
    public void A_unit_s_cards_show_its_health()
    {
        const string Card = "ProvinceTroopsDetailsView/unlockedUnitsGroup/0";
        foreach (var unit in Battle.GetProvinceTroops(GarrisonedProvince)!.Units(TroopsBranch.Land))
            unit.ApplyDamage(unit.os - 75);

        _game.Get<ISelectedProvince>().SwitchTo(GarrisonedProvince, TroopsBranch.Land);
        _game.WaitForWindow(nameof(ProvinceTroopsDetailsView));
        Assert.Equal(0.5f, _game.ControlAt(Card).GetChildren(recursive: true).OfType<Bar>().Single().Fraction);

        _game.Click(Card);
        _game.Click(Card);
        _game.WaitForWindow(nameof(UnitDetailsViewWidget));
        Assert.Equal("50%", _game.TextOf("UnitDetailsViewWidget/healthValue"));
    }

    [Fact]
    public void The_menu_s_tooltip_does_not_cover_the_buttons_that_it_unfolds()
    {
        const string Menu = "BattleHudWidget/HudButtonsToggleGroup/openButton";

        _game.Click(Menu);
        Assert.Null(_game.ControlAt(Menu).Tooltip);
        _game.Click(Menu);
        Assert.Equal("@ui/ID_HUD_GROUP", _game.ControlAt(Menu).Tooltip);
    }

    [Fact]
    public void The_keyboard_never_leaves_the_pause_menu()
    {
        Pause();

        for (var presses = 0; presses < 12; presses++)
        {
            _game.Press(Key.Tab);
            Assert.Contains(_game.ControlAt(nameof(PauseWidget)), ControlPath.SelfAndParents(_game.Get<GuiScreen>().Keyboard.Focused));
        }
    }

    [Fact]
    public void A_press_on_the_map_ends_when_a_modal_window_opens()
    {
        var pixel = _game.Get<Camera>().ToScreen(Battle.GetProvinceBy(GarrisonedProvince).center);
        _game.Input.Change(MouseButton.Left, isDown: true, pixel);
        _game.Pass(0.1f);

        Pause();
        _game.Input.Change(MouseButton.Left, isDown: false, pixel);
        _game.Pass(1);

        Assert.Equal((nameof(PauseWidget), -1), (_game.TopWindow, _game.Get<ISelectedProvince>().id));
    }

    private void Pause()
    {
        _game.Press(Key.Escape);
        _game.WaitForWindow(nameof(PauseWidget));
        _game.Pass(1);
    }
}
