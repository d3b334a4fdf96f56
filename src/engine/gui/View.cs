using MapRoom.Engine.Assets;
using MapRoom.Engine.Scenes;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>
/// A piece of the interface: a template with the code behind it. Its private fields without an underscore are filled with
/// the template's controls, views and inner templates of the same name before its creation hook runs.
/// </summary>
public abstract class View : Component
{
    public Widget Root { get; internal set; } = null!;

    /// <summary>Shown and alive, or neither: hidden views get no updates.</summary>
    public void SetActive(bool isActive)
    {
        Node.SetActive(isActive);
        Root.Visible = isActive;
    }

    /// <summary>Makes a view that lives as long as this one and puts it into a panel. Beyond the end means last.</summary>
    public T Create<T>(Template template, Container panel, int position = int.MaxValue) where T : View
    {
        var view = template.Create<T>(Node);
        panel.Widgets.Insert(Math.Clamp(position, 0, panel.Widgets.Count), view.Root);
        return view;
    }

    protected override void OnDestroyed() => Root.RemoveFromParent();
}
