namespace MapRoom.Commands;

public delegate void ProvinceTransferDelegate(int countryId, int provinceId);

public interface ITransferProvincesHandler
{
    event ProvinceTransferDelegate OnProvinceTransfer;

    void Transfer(IPlayer player, int provinceId);

    /// <summary>Shows that a sea province belongs to nobody any more.</summary>
    void UpdateWaterProvince(int waterProvinceId);
}
