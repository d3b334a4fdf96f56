namespace MapRoom.Hud;

public delegate void ShowUnitParametersInfoDelegate(int unitId);

public interface IProvinceTroopsDetailsView : IDisposable
{
    event ShowUnitParametersInfoDelegate OnShowUnitParametersInfo;

    void ShowFor(IProvinceTroopsDetailedInfo? info);

    void Hide();
}
