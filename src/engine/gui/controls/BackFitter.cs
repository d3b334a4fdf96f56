using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>A large picture that covers all of its place and keeps its proportions. It loads while the last one is shown.</summary>
public sealed class BackFitter : Widget
{
    private static readonly RasterizerState Clipped = new() { ScissorTestEnable = true };
    private string _name = "";
    private Task<Bitmap>? _loading;
    private Texture2D? _texture;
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
            if (value == _name)
                return;
            _name = value;
            if (value != "" && Skin.Current.Atlas.Device != null)
                _loading = Task.Run(() => Skin.Current.Atlas.Load(value));
        }
    }

    /// <summary>How much a picture has to grow to cover the place.</summary>
    public static float ToCover(Vector2 place, Vector2 picture) => Math.Max(place.X / picture.X, place.Y / picture.Y);

    public override void InternalRender(RenderContext context)
    {
        if (_loading is { IsCompleted: true })
            TakeTexture();
        if (_texture == null || _batch == null)
            return;
        var place = Bounds;
        var (size, picture) = (place.Size.ToVector2(), _texture.Bounds.Size.ToVector2());
        context.Flush();
        _batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp, null, Clipped);
        _batch.Draw(_texture, ToGlobal(size / 2), null, Color.White * context.Opacity, 0, picture / 2, ToCover(size, picture), SpriteEffects.None, 0);
        _batch.End();
    }

    private void TakeTexture()
    {
        var bitmap = _loading!.Result;
        _loading = null;
        _texture?.Dispose();
        _texture = new Texture2D(Skin.Current.Atlas.Device, bitmap.Width, bitmap.Height);
        _texture.SetData(bitmap.ToColors());
        _batch ??= new SpriteBatch(_texture.GraphicsDevice);
    }
}
