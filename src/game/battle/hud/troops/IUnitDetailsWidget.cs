namespace MapRoom.Hud;

public delegate void UnitDetailsCancelledDelegate();

public interface IUnitDetailsWidget : IDisposable
{
    event Action OnReleaseUnit;
    event UnitDetailsCancelledDelegate OnCancelled;

    void FillWith(IUnitDetails details, Sprite? ownerFlag, bool allowReleaseUnit);

    void Show();

    void Close();
}
