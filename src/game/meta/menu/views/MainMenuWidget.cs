/*
 * Shows the main menu and turns its clicks into events for whoever owns the menu. Other services
 * add their own controls through AddItem, which puts each into the panel that the item's class
 * names.
 */
using Myra.Graphics2D.UI;

namespace MapRoom.Meta;

public sealed class MainMenuWidget : GuiWidget, IMainMenuView
{
    /// <summary>
    /// These controls must be filled by the time base.OnCreated returns, because the click handlers
    /// are attached right after it.
    /// </summary>
    private Panel topPanel = null!;
    private Column bottomPanel = null!;
    private Plate play = null!, exit = null!;

    public event Action? OnOpenSelectTaskWidget;
    public event Action? OnLeaveGame;

    /// <summary>Every feature that has a button here is offered.</summary>
    public event Action? OnUnsupportedFeature
    {
        add { }
        remove { }
    }

    public void Show() => Open();

    /// <summary>
    /// The component type needs a public parameterless constructor, as ContainerOf makes a bare
    /// instance just to read parentContainer. A place other than the two panels means the root.
    /// </summary>
    public MainMenuItem AddItem(Template itemTemplate, int siblingIndex) =>
        Create<MainMenuItem>(itemTemplate, ContainerOf(itemTemplate), siblingIndex);

    public override void ProcessBackButtonPressedEvent() => OnLeaveGame?.Invoke();

    protected override void OnCreated()
    {
        base.OnCreated();
        play.Click += (_, _) => OnOpenSelectTaskWidget?.Invoke();
        exit.Click += (_, _) => OnLeaveGame?.Invoke();
    }

    /// <summary>Only the item's class knows its place, so one without a copy is asked.</summary>
    private Container ContainerOf(Template itemTemplate) =>
        ((MainMenuItem)Activator.CreateInstance(itemTemplate.ComponentType)!).parentContainer switch
        {
            MainMenuItemContainer.TopPanel => topPanel,
            MainMenuItemContainer.BottomPanel => bottomPanel,
            _ => (Container)Root,
        };
}
