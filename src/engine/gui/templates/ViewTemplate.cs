using MapRoom.Engine.Assets;
using MapRoom.Engine.Scenes;

namespace MapRoom.Engine.Gui;

/// <summary>A template of controls. Whoever makes a copy puts its root into a panel.</summary>
internal sealed class ViewTemplate(string address, ControlPart part) : Template(address)
{
    public override Type ComponentType => part.View?.Type ?? typeof(PlainView);

    public override Component Create(Node parent)
    {
        var view = part.BuildView(parent.Stage, ComponentType.Name);
        view.Node.SetParent(parent);
        return view;
    }
}
