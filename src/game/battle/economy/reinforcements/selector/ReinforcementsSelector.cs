using MapRoom.Hud;

namespace MapRoom.Economy;

/// <summary>The HUD's reinforcements button and the window behind it.</summary>
public sealed class ReinforcementsSelector : BattleHudItemOwner<BattleReinforcementsButton>, IReinforcementsSelector
{
    private readonly IReinforcementsSelectorModel _model;
    private readonly IGuiEngine _guiEngine;
    private readonly LazyWindow<IReinforcementsSelectorView> _window;
    private string _selectedId = "";

    public ReinforcementsSelector(IReinforcementsSelectorModel model, IGuiWidgetLoader widgetLoader, IGuiEngine guiEngine)
        : base("prefab/ui/battle_reinforcements_button")
    {
        (_model, _guiEngine) = (model, guiEngine);
        _window = new LazyWindow<IReinforcementsSelectorView>(widgetLoader, "prefab/ui/widget/reinforcements", Connect);
    }

    public event ReinforcementsPaidDelegate? OnReinforcementsPaid;
    public event Action? OnReinforcementsSelected;
    public event Action? OnReinforcementsHudButtonClicked;
    public event Action? OnTabClickSoundPlay;
    public event Action? OnReinforcementClickSoundPlay;
    public event Action? OnResetTimerSoundPlay;
    public event Action? OnReinforcementsWidgetOpenedClicked;

    private IReinforcementsSelectorView view => _window.view!;

    public override void Dispose()
    {
        base.Dispose();
        _window.Dispose();
    }

    protected override void Connect(BattleReinforcementsButton item)
    {
        item.OnClicked += () => OnReinforcementsHudButtonClicked?.Invoke();
        item.OnClicked += () => _window.Use(_ => ShowView());
    }

    private void Connect(IReinforcementsSelectorView loaded)
    {
        loaded.OnSelectedReinforcementsTypeChanged += ChangeTab;
        loaded.OnSelectedReinforcementsEntityChanged += ShowDetails;
        loaded.OnSelectedReinforcements += () => OnReinforcementClickSoundPlay?.Invoke();
        loaded.OnResetReinforcementsCooldown += ResetCooldowns;
        loaded.OnBuyReinforcements += Buy;
        loaded.OnBuyMoreResources += _model.BuyMoreResources;
        _model.OnResourcesAmountChanged += loaded.SetResourcesAmount;
        _model.OnDestinationSelectorActivated += MakeWayForMap;
        loaded.SetOwnerCountryFlag(_model.ownerCountryFlag);
    }

    private void ShowView()
    {
        if (!Enum.GetValues<ReinforcementsType>().Any(TryFill))
        {
            _guiEngine.ShowMessageDialog("battle/ID_REINFORCEMENTS_ARE_NOT_AVAILABLE", localizeMessage: true);
            return;
        }
        view.ShowResetCooldownButton(_model.hasLockedReinforcements, _model.resetCooldownPrice);
        view.SetResourcesAmount(_model.availableResourcesAmount);
        view.Show();
        OnReinforcementsWidgetOpenedClicked?.Invoke();
    }

    private bool TryFill(ReinforcementsType type)
    {
        if (_model.GetReinforcementsOf(type) is not { } offers)
            return false;
        view.FillWith(type, offers);
        return true;
    }

    private void ChangeTab(ReinforcementsType type)
    {
        if (!TryFill(type))
            _guiEngine.ShowMessageDialog("battle/ID_REINFORCEMENTS_TYPE_IS_NOT_AVAILABLE", localizeMessage: true);
        OnTabClickSoundPlay?.Invoke();
    }

    private void ShowDetails(string id)
    {
        _selectedId = id;
        if (_model.GetReinforcementsDetails(id) is { } details)
            view.FillDetailedInfo(details);
    }

    private void MakeWayForMap()
    {
        OnReinforcementsSelected?.Invoke();
        view.Hide();
    }

    private void Buy(string id) => _model.BuyReinforcements(id, success =>
    {
        if (success)
            ShowPurchase(id);
        view.Show();
    });

    /// <summary>Listeners hear first: the last free purchase brings the price back.</summary>
    private void ShowPurchase(string id)
    {
        OnReinforcementsPaid?.Invoke(id, IReinforcementsSelector.UserCountry);
        view.ShowResetCooldownButton(show: true, _model.resetCooldownPrice);
        view.ShowCooldownCurtainFor(id, _model.GetReinforcementsCooldown(id));
        ShowDetails(id);
    }

    private void ResetCooldowns()
    {
        if (_model.reinforcementsCooldownJustNotResetAtCurrentTurn)
            _model.ResetReinforcementsCooldown(ShowReset);
        else
            _guiEngine.ShowMessageDialog("battle/ID_REINFORCEMENTS_COOLDOWN_RESET_TURN_WARN", localizeMessage: true);
    }

    private void ShowReset(bool success)
    {
        if (!success)
            return;
        view.ShowResetCooldownButton(show: false, withPrice: 0);
        view.RemoveCooldownCurtains();
        ShowDetails(_selectedId);
        OnResetTimerSoundPlay?.Invoke();
    }
}
