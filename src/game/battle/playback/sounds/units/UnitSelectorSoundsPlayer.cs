using MapRoom.BattleView;
using MapRoom.Hud;

namespace MapRoom.Playback;

public sealed class UnitSelectorSoundsPlayer : BaseObject
{
    public UnitSelectorSoundsPlayer(
        ISoundsPlayer soundsPlayer, ISelectedProvince selection, IProvinceTroopsInfoProvider troopsInfoProvider) =>
        selection.OnUnitsSelected += provinceId =>
        {
            if (troopsInfoProvider.GetTroopsInfoAt(provinceId) is { unitsAbsoluteAmount: > 0 } troops)
                soundsPlayer.PlaySound(UnitSounds.Of(troops.unitType).selected);
        };
}
