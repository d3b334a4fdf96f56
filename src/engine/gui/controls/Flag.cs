using Myra.Graphics2D;

namespace MapRoom.Engine.Gui;

/// <summary>A country's flag in the smallest form that need not be enlarged.</summary>
public sealed class Flag : Picture
{
    private const int OrdinaryWidth = 48;

    public Flag() => Tone = Tone.Untinted;

    public bool Corner { get; set; }

    /// <summary>Accepts a country's name, or a flag sprite's name with its form prefix.</summary>
    protected override string FileName =>
        $"{(Corner ? "corner" : Size <= OrdinaryWidth ? "ordinary" : "big")}-{Name[(Name.IndexOf('-') + 1)..]}";

    /// <summary>
    /// The edge in the picture fades when it is resized, and a dark stripe would be lost on a dark ground. Corners lie on paper.
    /// </summary>
    public override void InternalRender(RenderContext context)
    {
        base.InternalRender(context);
        if (!Corner && Renderable != null && !Skin.Current.Inks.IsPaper(this))
            context.DrawRectangle(ActualBounds, Skin.Current.Inks.Of(this, Tone.Main), Skin.Current.Lengths.Of(1));
    }
}
