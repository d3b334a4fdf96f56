namespace MapRoom.Hud;

public delegate void ShowUnitParametersInfoDelegate(int unitId);
public delegate void ProvinceTroopsDetailsLeftDelegate();

public interface IProvinceTroopsDetailsView : IDisposable
{
    event ShowUnitParametersInfoDelegate OnShowUnitParametersInfo;

    /// <summary>The back key: the player is done with these troops.</summary>
    event ProvinceTroopsDetailsLeftDelegate OnLeft;

    void ShowFor(IProvinceTroopsDetailedInfo? info);

    void Hide();
}
