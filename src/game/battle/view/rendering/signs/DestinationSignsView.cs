using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;

namespace MapRoom.BattleView;

/// <summary>Pending landings and the reinforcements' target icon. Drawn in screen space, so they always face the camera.</summary>
public sealed class DestinationSignsView(
    GraphicsDevice device, PictureAtlas atlas, ArrowsRenderer arrows, ReinforcementsTargetIcon targetIcon)
    : IDisposable
{
    /// <summary>In pixels of the style. A sign's foot keeps clear of the marker at the province's centre.</summary>
    private const float OverMarker = 22, PointerWidth = 48, TickWidth = 56, LandingWidth = 40, BouncePerUnit = 80;

    /// <summary>In world units. In the near levels the marker stands above the figures.</summary>
    private const float OverFigures = 0.6f;

    private const float PulseSeconds = 1.6f, PulseGrowth = 0.12f, RingGrowth = 0.8f, IconShare = 0.66f;

    private static readonly Color Attack = new(176, 58, 43), Paper = new(240, 232, 212);

    private readonly SpriteBatch _batch = new(device);

    public void Draw(MapFrame frame)
    {
        var landings = arrows.arrowMode == CommandArrowMode.ModeInvisible ? 0 : arrows.activeArrows.Count;
        _batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp);
        for (var i = 0; i < landings; i++)
            if (arrows.activeArrows[i].isLanding)
                DrawLanding(arrows.activeArrows[i], frame);
        if (targetIcon.isVisible)
            DrawTarget(frame);
        _batch.End();
    }

    public void Dispose() => _batch.Dispose();

    private static Vector2 Above(Vector3 place, float pixels, MapFrame frame) =>
        frame.ToScreen(place)
        - new Vector2(0, (OverMarker + pixels) * frame.StyleScale + OverFigures * frame.PixelsPerUnit * frame.Look.relief);

    private void DrawLanding(CommandArrow landing, MapFrame frame)
    {
        var center = landing.destinationCenter;
        var place = Vector3.Lerp(SignPlace.Over(center, isNear: false), SignPlace.Over(center, isNear: true), frame.Look.relief);
        var middle = Above(place, LandingWidth / 2, frame);
        var phase = (frame.Time - landing.shownTime) / PulseSeconds % 1;
        var width = LandingWidth * frame.StyleScale * (1 + PulseGrowth * MathF.Sin(MathF.PI * phase));
        DrawPicture("badge", middle, width * (1 + RingGrowth * phase), Attack * (0.6f * (1 - phase)));
        DrawPicture("badge", middle, width, Attack);
        DrawPicture("landing", middle, width * IconShare, Paper);
    }

    private void DrawTarget(MapFrame frame)
    {
        var (picture, width) = targetIcon.isConfirmed ? ("target_confirmed", TickWidth) : ("target_pointer", PointerWidth);
        var half = new Vector2(width, width * atlas[picture].Height / atlas[picture].Width) / 2;
        var middle = Above(targetIcon.position, half.Y + targetIcon.pointerHeight * BouncePerUnit, frame);
        DrawPicture(picture, middle, width * frame.StyleScale, Color.White);
        targetIcon.screenPlace = (middle, half * frame.StyleScale);
    }

    private void DrawPicture(string name, Vector2 middle, float width, Color tint)
    {
        var picture = atlas[name];
        var origin = new Vector2(picture.Width, picture.Height) / 2;
        _batch.Draw(atlas.Texture, middle, picture, tint, rotation: 0, origin, width / picture.Width, SpriteEffects.None, layerDepth: 0);
    }
}
