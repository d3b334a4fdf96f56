using MapRoom.Hud;

namespace MapRoom.Ai;

/// <summary>Covers the battle's controls while computer players move.</summary>
public sealed class AiMoveLockInput : AsyncDataInitializer<IAssetsContainer, IBattleHud>
{
    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleHud hud)
    {
        var template = assetsContainer.LoadAssetAsync<Template>("prefab/ui/battle_hud_ai_move_input_lock");
        yield return template;
        hud.AddItem(template.Demand(), addedCallback: null);
    }
}
