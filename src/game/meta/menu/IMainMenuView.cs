/*
 * The contract of the menu's window: clicks come out as events, items go in through AddItem.
 */
namespace MapRoom.Meta;

public interface IMainMenuView : IDisposable
{
    event Action OnOpenSelectTaskWidget;
    event Action OnLeaveGame;
    event Action OnUnsupportedFeature;

    void Show();

    MainMenuItem AddItem(Template itemTemplate, int siblingIndex);
}
