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
    private const float OverMarker = 22, MarkerGap = 2, PointerWidth = 48, TickWidth = 56, LandingWidth = 40, BouncePerUnit = 80;

    private const float PulseSeconds = 1.6f, PulseGrowth = 0.12f, RingGrowth = 0.8f, IconShare = 0.66f;

    private static readonly Color Attack = new(176, 58, 43), Paper = new(240, 232, 212);

    private readonly SpriteBatch _batch = new(device);

    public void Draw(MapFrame frame, ReadOnlySpan<MarkerBox> markers)
    {
        var landings = arrows.arrowMode == CommandArrowMode.ModeInvisible ? 0 : arrows.activeArrows.Count;
        _batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp);
        for (var i = 0; i < landings; i++)
            if (arrows.activeArrows[i].isLanding)
                DrawLanding(arrows.activeArrows[i], frame, markers);
        if (targetIcon.isVisible)
            DrawTarget(frame);
        _batch.End();
    }

    public void Dispose() => _batch.Dispose();

    /// <summary>On the marker. A place high above the ground would slide over the next province in the slanted levels.</summary>
    private static Vector2 FindFoot(CommandArrow landing, MapFrame frame, ReadOnlySpan<MarkerBox> markers)
    {
        foreach (var marker in markers)
            if (marker.Item.provinceId == landing.destinationProvinceId)
                return marker.Middle - new Vector2(0, marker.Half.Y + MarkerGap * frame.StyleScale);
        return frame.ToScreen(frame.Look.Flatten(landing.destinationCenter));
    }

    private void DrawLanding(CommandArrow landing, MapFrame frame, ReadOnlySpan<MarkerBox> markers)
    {
        var half = new Vector2(LandingWidth / 2 * frame.StyleScale);
        var middle = FindFoot(landing, frame, markers) - half with { X = 0 };
        landing.screenPlace = new ScreenPlace(middle, half);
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
        var height = OverMarker * (1 - frame.Look.relief) + half.Y + targetIcon.pointerHeight * BouncePerUnit;
        var middle = frame.ToScreen(targetIcon.position) - new Vector2(0, height * frame.StyleScale);
        DrawPicture(picture, middle, width * frame.StyleScale, Color.White);
        targetIcon.screenPlace = new ScreenPlace(middle, half * frame.StyleScale);
    }

    private void DrawPicture(string name, Vector2 middle, float width, Color tint)
    {
        var picture = atlas[name];
        var origin = new Vector2(picture.Width, picture.Height) / 2;
        _batch.Draw(atlas.Texture, middle, picture, tint, rotation: 0, origin, width / picture.Width, SpriteEffects.None, layerDepth: 0);
    }
}
