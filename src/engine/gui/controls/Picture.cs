using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using MapRoom.Engine.Graphics;

namespace MapRoom.Engine.Gui;

/// <summary>An icon by its name. Size is its width at 100 %; the file is resized once and kept in the atlas.</summary>
public class Picture : Image, IReworded
{
    private string _name = "";
    private int _size;
    private bool _grey;

    public Tone Tone { get; set; }

    public string Name
    {
        get => _name;
        set
        {
            _name = value;
            ShowAgain();
        }
    }

    [Unscaled]
    public int Size
    {
        get => _size;
        set
        {
            _size = value;
            ShowAgain();
        }
    }

    public bool Grey
    {
        get => _grey;
        set
        {
            _grey = value;
            ShowAgain();
        }
    }

    /// <summary>Shows the sprite, or nothing for null.</summary>
    public Sprite? Sprite
    {
        set => Name = value?.Picture ?? "";
    }

    protected virtual string FileName => _name;

    public void ShowAgain() => Renderable = _name != "" && _size > 0 ? Skin.Current.Atlas.Picture(FileName, _size, _grey) : null;

    public override void InternalRender(RenderContext context)
    {
        Color = Skin.Current.Inks.Of(this, Tone);
        base.InternalRender(context);
    }
}
