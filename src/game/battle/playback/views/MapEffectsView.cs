using MapRoom.BattleView;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Vector3 = System.Numerics.Vector3;

namespace MapRoom.Playback;

/// <summary>Draws the signs of battles and the explosions over the map, always facing the player.</summary>
public sealed class MapEffectsView(
    Screen screen,
    Camera camera,
    ContentFolder content,
    Attack2DEffects attack2DEffects,
    ProvinceExplosionEffect explosionEffect,
    MapLookFade fade,
    Stage stage) : GameRegimeSyncActivationAction, IWorldView, IDisposable
{
    private const int AtlasSize = 1024;

    /// <summary>An icon's width at scale 1, as a fraction of the screen height.</summary>
    private const float SignSize = 56 / 720f;

    /// <summary>A sign stands on the upper edge of its province's marker, so that the count stays readable.</summary>
    private const float OverMarker = 18 / 720f;

    /// <summary>The light outline of an icon, as a fraction of its width.</summary>
    private const float EdgeSize = 1 / 24f;

    private static readonly Color SignColor = new(169, 58, 44), EdgeColor = new(255, 247, 226);
    private static readonly Vector2[] Edges = [new(-1, -1), new(1, -1), new(-1, 1), new(1, 1)];

    private SpriteBatch? _batch;
    private PictureAtlas _atlas = null!;

    public void Prepare(GraphicsDevice device)
    {
        if (_batch != null)
            return;
        _batch = new SpriteBatch(device);
        _atlas = new PictureAtlas(device, AtlasSize);
        Load("effects/explosion");
        Load($"icons/{attack2DEffects.settings!.battleSprite}");
        Load($"icons/{attack2DEffects.settings.deadSprite}");
    }

    public void Draw(GraphicsDevice device)
    {
        _batch!.Begin(blendState: BlendState.AlphaBlend, samplerState: SamplerState.LinearClamp);
        foreach (var explosion in explosionEffect.explosions)
            if (explosionEffect.IsPlaying(explosion))
                DrawExplosion(explosion, explosionEffect.sheet!);
        foreach (var sign in attack2DEffects.animations)
            if (sign.sprite != null)
                DrawSign(sign, sign.sprite);
        _batch.End();
    }

    public void Dispose()
    {
        screen.Remove(this);
        if (_batch == null)
            return;
        _batch.Dispose();
        _atlas.Dispose();
    }

    /// <summary>Added after the map, so that it is drawn on top.</summary>
    protected override void DoSyncActivation() => screen.Add(this);

    private void Load(string name) =>
        _atlas.Add(Path.GetFileName(name), PixelPicture.Read(File.ReadAllBytes(content.Get($"sprites/{name}", ".png"))));

    private void DrawExplosion(ProvinceExplosion explosion, EffectSheet sheet)
    {
        var picture = _atlas["explosion"];
        var width = picture.Width / sheet.columns;
        var height = picture.Height / sheet.rows;
        var frame = (int)((stage.Time - explosion.startTime) / sheet.seconds * sheet.columns * sheet.rows);
        var source = new Rectangle(picture.X + frame % sheet.columns * width, picture.Y + frame / sheet.columns * height, width, height);
        var size = sheet.worldWidth * camera.Focal / Vector3.Distance(explosion.position, camera.Position) / width;
        _batch!.Draw(_atlas.Texture, ToScreen(explosion.position), source, Color.White, 0,
            new Vector2(sheet.pivot.X * width, sheet.pivot.Y * height), size, SpriteEffects.None, 0);
    }

    private void DrawSign(Attack2DEffectAnimations sign, string sprite)
    {
        var picture = _atlas[sprite];
        var width = SignSize * screen.Height * sign.scale;
        var center = ToScreen(fade.look.Flatten(sign.position)) - new Vector2(0, OverMarker * screen.Height + width / 2);
        foreach (var edge in Edges)
            DrawIcon(picture, center + edge * EdgeSize * width, width, EdgeColor * sign.brightness);
        DrawIcon(picture, center, width, SignColor * sign.brightness);
    }

    private void DrawIcon(Rectangle picture, Vector2 center, float width, Color color) =>
        _batch!.Draw(_atlas.Texture, center, picture, color, 0, picture.Size.ToVector2() / 2, width / picture.Width, SpriteEffects.None, 0);

    private Vector2 ToScreen(Vector3 position)
    {
        var point = camera.ToScreen(position);
        return new Vector2(point.X, point.Y);
    }
}
