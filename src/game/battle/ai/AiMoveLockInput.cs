namespace MapRoom.Ai;

/// <summary>Covers the battle's controls while computer players move.</summary>
public sealed class AiMoveLockInput : AsyncDataInitializer<IAssetsContainer, IBattleHud>, IDisposable
{
    private IAssetEntity<Template>? _template;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleHud hud)
    {
        _template = assetsContainer.LoadAssetAsync<Template>("prefab/ui/battle_hud_ai_move_input_lock");
        yield return _template;
        hud.AddItem(_template.obj!, addedCallback: null);
    }

    public void Dispose() => _template?.Release();
}
