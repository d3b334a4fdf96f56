using MapRoom.Diplomacy;

namespace MapRoom.Hud;

/// <summary>
/// A developer's panel in the battle. Bind it eagerly in <see cref="CheatsInstaller"/> to get its button. Resources, diplomacy points and
/// readiness work; the other rows are only shown.
/// </summary>
public sealed class BattleCheats : BattleHudItemOwner<BattleCheatsButton>
{
    private readonly IPlayersRepository _players;
    private readonly IUserDiplomacyPointsProvider _userDiplomacyPoints;
    private readonly LazyWindow<BattleCheatsWidget> _window;

    public BattleCheats(IGuiWidgetLoader guiWidgetLoader, IPlayersRepository players, IUserDiplomacyPointsProvider userDiplomacyPoints)
        : base("prefab/ui/battle_hud_cheats_button")
    {
        (_players, _userDiplomacyPoints) = (players, userDiplomacyPoints);
        _window = new LazyWindow<BattleCheatsWidget>(guiWidgetLoader, "prefab/ui/widget/battle_cheats", Connect);
    }

    private IPlayer player => _players.userPlayer;

    public override void Dispose() => _window.Dispose();

    protected override void Connect(BattleCheatsButton item) => item.OnClick += Show;

    private void Show() => _window.Use(view => view.Show());

    private void Connect(BattleCheatsWidget view)
    {
        view.OnResourcesAmountChanged += ChangeResourcesAmount;
        view.OnDiplomacyPointsChanged += ChangeDiplomacyPointsAmount;
        view.OnReadinessChanged += ChangeReadinessPercent;
    }

    private void ChangeResourcesAmount(int change) => player.availableResources = Math.Max(0, player.availableResources + change);

    private void ChangeDiplomacyPointsAmount(int change) => _userDiplomacyPoints.currentDiplomacyPoints += change;

    private void ChangeReadinessPercent(int change) => player.readiness += change;
}
