using MapRoom.Engine.Assets;
using MapRoom.Engine.Scenes;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>
/// A template with the code behind it. Private fields without an underscore are bound by name to the template's controls, views and
/// inner templates before <c>OnCreated</c> runs.
/// </summary>
public abstract class View : Component
{
    public Widget Root { get; internal set; } = null!;

    /// <summary>Visibility and activity go together: hidden views get no updates.</summary>
    public void SetActive(bool isActive)
    {
        Node.SetActive(isActive);
        Root.Visible = isActive;
    }

    /// <summary>Instantiates a child view and inserts it into a panel. A position beyond the end appends.</summary>
    public T Create<T>(Template template, Container panel, int position = int.MaxValue) where T : View
    {
        var view = template.Create<T>(Node);
        panel.Widgets.Insert(Math.Clamp(position, 0, panel.Widgets.Count), view.Root);
        return view;
    }

    protected override void OnDestroyed() => Root.RemoveFromParent();
}
