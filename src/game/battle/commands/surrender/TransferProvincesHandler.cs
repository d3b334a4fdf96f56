using MapRoom.BattleView;
using MapRoom.Playback;

namespace MapRoom.Commands;

/// <summary>Gives provinces to new owners and queues the clips that show it.</summary>
public sealed class TransferProvincesHandler(
    IBattle battle,
    IBattleWorldView battleWorldView,
    IReadOnlyList<IMapProvinceElementsRenderer> map2DProvinceElements) : MovieClipProducer, ITransferProvincesHandler
{
    public event ProvinceTransferDelegate? OnProvinceTransfer;

    public void Transfer(IPlayer player, int provinceId)
    {
        battle.OccupyProvince(provinceId, player);
        OnProvinceTransfer?.Invoke(player.country.id, provinceId);
        ShowNewOwner(provinceId);
    }

    public void UpdateWaterProvince(int waterProvinceId) => ShowNewOwner(waterProvinceId);

    private void ShowNewOwner(int provinceId) =>
        RegisterClip(new TransferProvinceMovieClip(battle, battleWorldView, map2DProvinceElements, provinceId));
}
