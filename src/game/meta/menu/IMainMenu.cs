namespace MapRoom.Meta;

public delegate void ButtonClickDelegate();

public delegate void MainItemAddedToViewDelegate(MainMenuItem item);

public interface IMainMenu
{
    event ButtonClickDelegate OnClickPlayButton;
    event ButtonClickDelegate OnClickNotAvailableButton;

    /// <summary>Makes an item of the template in the menu, at once or as soon as the menu's window is there.</summary>
    void AddItem(Template itemTemplate, int siblingIndex, MainItemAddedToViewDelegate? addedCallback);

    void Show();
}
