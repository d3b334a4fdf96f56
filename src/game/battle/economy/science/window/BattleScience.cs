using MapRoom.Hud;

namespace MapRoom.Economy;

public sealed class BattleScience : BattleHudItemOwner<BattleScienceButton>, IBattleScience
{
    private readonly IBattleScienceModel _model;
    private readonly IGuiEngine _guiEngine;
    private readonly LazyWindow<IBattleScienceView> _window;

    public BattleScience(IBattleScienceModel model, IGuiWidgetLoader guiWidgetLoader, IGuiEngine guiEngine)
        : base("prefab/ui/battle_science_button")
    {
        (_model, _guiEngine) = (model, guiEngine);
        _window = new LazyWindow<IBattleScienceView>(guiWidgetLoader, "prefab/ui/widget/science", ConnectWindow);
    }

    public event SoundPlayDelegate? OnHudButtonClickSoundPlay;

    public event SoundPlayDelegate? OnClickSoundPlay;

    public event SoundPlayDelegate? OnOpenWidgetSoundPlay;

    public event SoundPlayDelegate? OnStartResearch;

    public override void Dispose()
    {
        base.Dispose();
        _window.Dispose();
    }

    protected override void Connect(BattleScienceButton item)
    {
        item.OnClicked += () => OnHudButtonClickSoundPlay?.Invoke();
        item.OnClicked += () => _window.Use(Show);
    }

    private void ConnectWindow(IBattleScienceView view)
    {
        view.OnSelectScienceTree += tree => view.FillTree(_model.GetScienceTreeInfo(tree));
        view.OnSelectImprovement += (tree, index) => ShowTechnology(view, tree, index);
        view.OnStartResearch += (tree, index) => StartResearch(view, tree, index);
        view.OnInfo += ShowInfo;
    }

    private void Show(IBattleScienceView view)
    {
        view.Show();
        ShowAmounts(view);
        OnOpenWidgetSoundPlay?.Invoke();
    }

    private void ShowAmounts(IBattleScienceView view)
    {
        view.SetScienceLevel(_model.currentScienceLevel);
        view.SetResourcesAmount(_model.resourcesAmount);
    }

    private void ShowTechnology(IBattleScienceView view, ScienceTreeType tree, int index)
    {
        if (view.isOpened)
            OnClickSoundPlay?.Invoke();
        view.SetImprovementInfo(_model.GetTechnologyDetailedInfo(tree, index));
    }

    private void StartResearch(IBattleScienceView view, ScienceTreeType tree, int index)
    {
        _model.StartResearch(tree, index);
        OnStartResearch?.Invoke();
        view.SetSelectedTechnologyInProgress();
        view.SetImprovementInfo(_model.GetTechnologyDetailedInfo(tree, index));
        ShowAmounts(view);
    }

    private void ShowInfo(ScienceTreeType tree, int index)
    {
        if (_model.IsTechnologyBlockedInScenario(tree, index))
            _guiEngine.ShowMessageDialog("science/ID_SCIENCE_TECHNOLOGY_BLOCKED_IN_SCENARIO", localizeMessage: true);
        else
            _model.ShowResearchInfo(tree, index);
    }
}
