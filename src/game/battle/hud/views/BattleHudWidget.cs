using Myra.Graphics2D.UI;

namespace MapRoom.Hud;

public sealed class BattleHudWidget : GuiWidget, IBattleHudView
{
    private readonly List<BattleHudItem> _items = [];

    public BattleHudItem AddItem(Template template)
    {
        var item = Create<BattleHudItem>(template, (Panel)Root);
        _items.Add(item);
        return item;
    }

    public void ActivateFor(PlayerControllerType controllerType)
    {
        foreach (var item in _items)
            item.ActivateFor(controllerType);
    }

    public void Show() => Open();

    public void Hide() => Close();

    public override void ProcessBackButtonPressedEvent()
    {
        foreach (var item in _items)
            item.ProcessBackButtonPressedEvent();
    }
}
