using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace MapRoom.Framework;

/// <summary>One picture below the windows, as large as the screen allows without cutting it.</summary>
public sealed class SplashImage(Screen screen, ContentFolder content, TextBook texts) : IWorldView
{
    private SpriteBatch? _batch;
    private Texture2D? _texture;

    /// <summary>The whole picture, touching two opposite edges of the screen.</summary>
    public static Rectangle Fit(int width, int height, Screen screen)
    {
        var scale = Math.Min((float)screen.Width / width, (float)screen.Height / height);
        var shownWidth = (int)MathF.Round(width * scale);
        var shownHeight = (int)MathF.Round(height * scale);
        return new Rectangle((screen.Width - shownWidth) / 2, (screen.Height - shownHeight) / 2, shownWidth, shownHeight);
    }

    public void Show(string picture)
    {
        Hide();
        screen.Add(this);
        if (screen.Device is not { } device)
            return;
        _batch = new SpriteBatch(device);
        var image = PixelPicture.Read(File.ReadAllBytes(content.GetArt(picture, texts.Language)));
        _texture = new Texture2D(device, image.Width, image.Height);
        _texture.SetData(image.Pixels);
    }

    public void Hide()
    {
        screen.Remove(this);
        _texture?.Dispose();
        _batch?.Dispose();
        _texture = null;
        _batch = null;
    }

    public void Prepare(GraphicsDevice device)
    {
    }

    public void Draw(GraphicsDevice device)
    {
        if (_batch == null || _texture == null)
            return;
        _batch.Begin(samplerState: SamplerState.LinearClamp);
        _batch.Draw(_texture, Fit(_texture.Width, _texture.Height, screen), Color.White);
        _batch.End();
    }
}
