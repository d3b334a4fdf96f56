/*
 * Paints flashes, dust and trails as flat sprites over the finished scene, all in one sprite batch
 * per call of Draw. It goes through the troops' own figures and then the models in use; for each
 * one that fires or raises dust it poses the solid again to find where the template's effect
 * points are now. No particle is stored: the age of a puff follows from the frame's time alone.
 */
using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;

namespace MapRoom.BattleView;

/// <summary>Billboards: the dust behind moving figures, the trails of planes and muzzle flashes.</summary>
public sealed class FigureEffectsView(
    GraphicsDevice device, PictureAtlas atlas, BattleWorldView worldView, TroopsUnits3DModelsBuffer models,
    Func<Vector2, float> heightAt) : IDisposable
{
    /// <summary>
    /// A pose is written to a stack buffer of MaxParts matrices, so a figure's solid may not have
    /// more parts than that.
    /// </summary>
    private const int DustPuffs = 3, MaxParts = 64;

    /// <summary>Seconds, and widths in world units.</summary>
    private const float DustSeconds = 0.9f, FlashSeconds = 0.09f, DustWidth = 0.3f, FlashWidth = 0.32f;

    /// <summary>
    /// Multiplying a colour scales its alpha too, which suits the premultiplied blending of
    /// BlendState.AlphaBlend.
    /// </summary>
    private static readonly Color Dust = Color.White * 0.7f, Vapour = Color.White * 0.4f, Smoke = new(40, 36, 34);

    private readonly SpriteBatch _batch = new(device);

    public void Draw(MapFrame frame)
    {
        _batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp);
        for (var i = 0; i < worldView.troopsItems.Count; i++)
            if (worldView.troopsItems[i] is { model: { } figure } item && item.Node.IsActive)
                Draw(figure, item.Node.LocalPosition, frame);
        for (var i = 0; i < models.modelsInUse.Count; i++)
            Draw(models.modelsInUse[i], models.modelsInUse[i].Node.LocalPosition, frame);
        _batch.End();
    }

    public void Dispose() => _batch.Dispose();

    private void Draw(ProvinceTroopsUnit3D figure, Vector3 place, MapFrame frame)
    {
        var animator = figure.troopsAnimator;
        // A shot hides the dust: for 0.09 seconds after it the figure shows its "shoot" points
        // only.
        var isFlash = frame.Time - figure.troopsAnimator.lastShootTime < FlashSeconds;
        if (!figure.isVisible || figure.isAway || !(isFlash || animator.showsDust) || !frame.Visible.Contains(place))
            return;
        var world = figure.Turn(FigurePlaces.Find(place, figure, heightAt)).Matrix;
        Span<Matrix4x4> pose = stackalloc Matrix4x4[MaxParts];
        // A looping clip wraps, so 5 seconds into a clip of 2 seconds gives the pose at 1; other
        // clips get the time as it is.
        figure.solid.Pose(animator.clip, animator.clip.loop ? animator.time % animator.clip.seconds : animator.time, pose);
        foreach (var point in figure.template.GetPoints(isFlash ? "shoot" : figure.isPlane ? "trail" : "dust"))
        {
            var part = pose[figure.solid.FindPart(point.part)] * world;
            var from = Vector3.Transform(new Vector3(point.position), part);
            // TransformNormal leaves out the translation, as this is a direction and not a place.
            var way = Vector3.TransformNormal(new Vector3(point.direction), part);
            if (isFlash)
                DrawFlash(from, way, frame);
            else
                DrawDust(from, way, figure.isFalling ? Smoke : figure.isPlane ? Vapour : Dust, frame);
        }
    }

    private void DrawFlash(Vector3 from, Vector3 way, MapFrame frame)
    {
        var start = frame.ToScreen(from);
        var end = frame.ToScreen(from + way);
        var picture = atlas["muzzle_flash"];
        // The origin is the middle of the picture's left edge, so the flash starts at the muzzle
        // and turns around it.
        _batch.Draw(atlas.Texture, start, picture, Color.White, MathF.Atan2(end.Y - start.Y, end.X - start.X),
            new Vector2(0, picture.Height / 2f),
            FlashWidth * frame.PixelsPerUnit / picture.Width, SpriteEffects.None, 0);
    }

    /// <summary>Each puff drifts back, grows and fades; the next one follows.</summary>
    private void DrawDust(Vector3 from, Vector3 way, Color colour, MapFrame frame)
    {
        var picture = atlas["dust"];
        for (var puff = 0; puff < DustPuffs; puff++)
        {
            // Puffs are a third of a cycle apart: at 0.45 seconds their ages are 0.5, 0.83 and
            // 0.17. A puff that reaches 1 starts again at the figure.
            var age = (frame.Time / DustSeconds + (float)puff / DustPuffs) % 1;
            var place = frame.ToScreen(from + way * (age * 1.5f));
            // With age the width grows from 0.15 to 0.45 world units while the colour fades to
            // nothing, so the restart isn't seen.
            _batch.Draw(atlas.Texture, place, picture, colour * (1 - age), 0, new Vector2(picture.Width, picture.Height) / 2,
                DustWidth * (0.5f + age) * frame.PixelsPerUnit / picture.Width, SpriteEffects.None, 0);
        }
    }
}
