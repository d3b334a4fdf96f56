namespace MapRoom.Diplomacy;

public abstract class BaseDiplomacyAction(DiplomacyAction type) : BaseObject, IDiplomacyAction
{
    public event DiplomacyActionSoundPlayDelegate? OnPlayDiplomacyActionSound;
    public event UpdateViewDelegate? OnUpdateView;
    public event UpdateViewDelegate? OnUpdateActions;
    public event UpdateViewDelegate? OnUpdateResourcesAmount;
    public event UpdateViewDelegate? OnShowDiplomacyView;
    public event UpdateViewDelegate? OnHideDiplomacyView;

    public DiplomacyAction type { get; } = type;

    public abstract void Perform(int countryId, DiplomacyActionPerformed? performedCallback);

    protected void PlaySound() => OnPlayDiplomacyActionSound?.Invoke(type);

    protected void UpdateView() => OnUpdateView?.Invoke();

    protected void UpdateActions() => OnUpdateActions?.Invoke();

    protected void UpdateResourcesAmount() => OnUpdateResourcesAmount?.Invoke();

    protected void ShowDiplomacyView() => OnShowDiplomacyView?.Invoke();

    protected void HideDiplomacyView() => OnHideDiplomacyView?.Invoke();
}
