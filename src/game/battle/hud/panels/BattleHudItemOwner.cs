namespace MapRoom.Hud;

/// <summary>Base of the services that put one control into the HUD while the battle loads.</summary>
public abstract class BattleHudItemOwner<TItem>(string templateAddress) : AsyncDataInitializer<IAssetsContainer, IBattleHud>, IDisposable
    where TItem : BattleHudItem
{
    private IAssetEntity<Template>? _template;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleHud hud)
    {
        _template = assetsContainer.LoadAssetAsync<Template>(templateAddress);
        yield return _template;
        hud.AddItem(_template.obj!, item => Connect((TItem)item));
    }

    public virtual void Dispose() => _template?.Release();

    /// <summary>The control stands in the HUD and knows whose turn it is.</summary>
    protected abstract void Connect(TItem item);
}
