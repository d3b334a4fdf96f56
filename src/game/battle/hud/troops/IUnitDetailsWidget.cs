namespace MapRoom.Hud;

public delegate void UnitDetailsCancelledDelegate();

public interface IUnitDetailsWidget : IDisposable
{
    event UnitDetailsCancelledDelegate OnCancelled;

    void FillWith(IUnitDetails details, Sprite? ownerFlag);

    void Show();
}
