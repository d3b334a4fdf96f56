using MapRoom.Engine.Scenes;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>
/// A piece of the interface: a template with the code behind it. Its private fields of a control's type are filled with
/// the template's controls of the same name before its creation hook runs.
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
}
