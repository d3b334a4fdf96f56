using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>
/// A picture scaled to cover its bounds, keeping its aspect ratio. The previous picture stays until the new one has loaded.
/// </summary>
public sealed class BackFitter : Widget
{
    private static readonly RasterizerState Clipped = new() { ScissorTestEnable = true };
    private string _name = "";
    private Texture2D? _shown;
    private SpriteBatch? _batch;

    public BackFitter()
    {
        HorizontalAlignment = HorizontalAlignment.Stretch;
        VerticalAlignment = VerticalAlignment.Stretch;
    }

    public string Name
    {
        get => _name;
        set
        {
            _name = value;
            Skin.Current.LargePictures.Find(value);
        }
    }

    /// <summary>How much a picture has to grow to cover the place.</summary>
    public static float ToCover(Vector2 place, Vector2 picture) => Math.Max(place.X / picture.X, place.Y / picture.Y);

    public override void InternalRender(RenderContext context)
    {
        _shown = Skin.Current.LargePictures.Find(_name) ?? _shown;
        if (_shown == null)
            return;
        _batch ??= new SpriteBatch(_shown.GraphicsDevice);
        var place = Bounds.Size.ToVector2();
        var picture = _shown.Bounds.Size.ToVector2();
        context.Flush();
        _batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp, null, Clipped);
        _batch.Draw(_shown, ToGlobal(place / 2), null, Color.White * context.Opacity, 0, picture / 2, ToCover(place, picture),
            SpriteEffects.None, 0);
        _batch.End();
    }
}
