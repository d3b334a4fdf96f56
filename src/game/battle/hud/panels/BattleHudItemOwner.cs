namespace MapRoom.Hud;

/// <summary>Base of the services that put one control into the HUD while the battle loads.</summary>
public abstract class BattleHudItemOwner<TItem>(string templateAddress) : AsyncDataInitializer<IAssetsContainer, IBattleHud>, IDisposable
    where TItem : BattleHudItem
{
    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleHud hud)
    {
        var template = assetsContainer.LoadAssetAsync<Template>(templateAddress);
        yield return template;
        hud.AddItem(template.Demand(), item => Connect((TItem)item));
    }

    public virtual void Dispose()
    {
    }

    /// <summary>Called once the control is in the HUD and has been activated for the current player.</summary>
    protected abstract void Connect(TItem item);
}
