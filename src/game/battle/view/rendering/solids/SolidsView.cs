/*
 * Sorts models into three batches and draws them with a solid and a shadow effect. Update comes
 * first in a frame: it refills the moving figures and the selection ring each time, but the
 * resting batch only when the area or a hash of its inputs differs. When it returns true, shadows
 * painted earlier by PaintShadows are out of date. Draw then puts the resting models, the ring and
 * the moving figures on the screen, in that order. A troops item is split between batches: its
 * base is static, while its figure changes batch with its animator's state.
 */
using System.Numerics;
using MapRoom.Hud;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.BattleView;

/// <summary>
/// Scenery, bases and figures. Resting models are one static batch for the area in view, rebuilt when the camera leaves it
/// or troops change. Moving ones are posed on the CPU in every frame.
/// </summary>
public sealed class SolidsView(
    GraphicsDevice device, EffectShelf effects, SceneryModels sceneryModels, SceneryDecal[] scenery, BattleWorldView worldView,
    TroopsUnits3DModelsBuffer models, TroopsSides sides, ISelectedProvince selectedProvince, Func<Vector2, float> heightAt) : IDisposable
{
    /// <summary>Height of a base's upper side.</summary>
    private const float BaseTop = 0.025f;

    /// <summary>Depth bias that draws moving figures in front of the trees they march through.</summary>
    private const float BeforeTrees = 0.009f;

    /// <summary>The ring around the selected base breathes.</summary>
    private const float BreathSeconds = 1.6f, Breath = 0.04f;

    private readonly Effect _solid = effects.Make("solid", "solid");
    /// <summary>
    /// The slant is set once, but ViewProjection before each use, because PaintShadows and Draw
    /// share this effect with different projections.
    /// </summary>
    private readonly Effect _shadow = effects.Make("shadow", "shadow").Set("Slant", SolidLight.ShadowSlant);
    /// <summary>
    /// The ring has its own batch because it is drawn without the shadow pass and the depth bias
    /// that the moving figures get.
    /// </summary>
    private readonly SolidBatch _resting = new(device), _moving = new(device), _ring = new(device);

    /// <summary>In rows from west to east, so that frustum culling leaves few draw calls; front to back, to save overdraw.</summary>
    private readonly SceneryDecal[] _scenery = [.. scenery.OrderBy(decal => MathF.Floor(decal.place.Y)).ThenBy(decal => decal.place.X)];
    private GroundRect _area;
    private int _fingerprint;

    /// <summary>Returns whether the static batch, and so its shadows, changed.</summary>
    public bool Update(GroundRect area, bool showsScenery, float time)
    {
        // This comes before the early return, since poses and the ring change even while the
        // static batch stays as it is.
        CollectMoving(time);
        var fingerprint = TakeFingerprint(showsScenery);
        if (area == _area && fingerprint == _fingerprint)
            return false;
        _area = area;
        _fingerprint = fingerprint;
        _resting.Clear();
        if (showsScenery)
            foreach (var decal in _scenery)
                AddScenery(decal);
        for (var i = 0; i < worldView.troopsItems.Count; i++)
            if (IsSeen(worldView.troopsItems[i]))
                AddTroops(worldView.troopsItems[i]);
        // Added models must be uploaded before PaintShadows or Draw uses the batch.
        _resting.Upload();
        return true;
    }

    /// <summary>
    /// Paints the resting models only; moving figures get their shadows in Draw. The render target
    /// and device states are left to the caller.
    /// </summary>
    public void PaintShadows(GroundRect area)
    {
        _shadow.Set("ViewProjection", area.Projection);
        _resting.Draw(_shadow);
    }

    public void Draw(MapFrame frame, ViewMask mask)
    {
        PrepareSolids();
        // DepthBias goes back to 0 here because the last line of this method leaves BeforeTrees in
        // the effect.
        _solid.Set("ViewProjection", frame.ViewProjection).Set("MaskPlace", mask.Area.Place).Set("Mask", mask.Texture)
            .Set("Relief", frame.Look.relief).Set("DepthBias", 0f);
        // The relief reaches the effect as a parameter and the sight test as a scale of height.
        // Both must agree, or rows would be culled by heights at which they aren't drawn.
        _resting.DrawInSight(_solid, Matrix4x4.CreateScale(1, frame.Look.relief, 1) * frame.ViewProjection);
        _ring.Draw(_solid);
        if (_moving.IsEmpty)
            return;
        if (frame.HasShadows)
        {
            device.Use(DeviceStates.Darken, DeviceStates.OncePerPixel);
            _moving.Draw(_shadow.Set("ViewProjection", frame.ViewProjection));
            // The shadow pass replaced the device states, so those for solids are restored before
            // the figures are drawn.
            PrepareSolids();
        }
        _moving.Draw(_solid.Set("DepthBias", BeforeTrees));
    }

    public void Dispose()
    {
        _resting.Dispose();
        _moving.Dispose();
        _ring.Dispose();
    }

    private void PrepareSolids() => device.Use(SmoothScreen.Solid, DepthStencilState.Default, RasterizerState.CullClockwise);

    /// <summary>A hash of the static batch's inputs: cheaper than notifying this view of each change.</summary>
    private int TakeFingerprint(bool showsScenery)
    {
        var hash = new HashCode();
        hash.Add(showsScenery);
        for (var i = 0; i < worldView.troopsItems.Count; i++)
            if (IsSeen(worldView.troopsItems[i]))
                AddTo(ref hash, worldView.troopsItems[i]);
        return hash.ToHashCode();
    }

    /// <summary>
    /// What AddTroops reads and what can change belongs in this hash, or the static batch would
    /// keep the old picture. The position is included, so dragged troops cause a rebuild whenever
    /// they move. Call it only for items that passed IsSeen, as it relies on a model.
    /// </summary>
    private void AddTo(ref HashCode hash, ProvinceTroopsItem item)
    {
        hash.Add(item.Node.LocalPosition);
        hash.Add(item.model);
        hash.Add(item.model!.lookAtAngle);
        hash.Add(item.model.troopsAnimator.isAtRest);
        hash.Add(item.model.isAway);
        hash.Add(sides.GetSideOf(item.infoPanel.flag));
    }

    /// <summary>
    /// Also guarantees that the model isn't null, on which the callers' "!" rests.
    /// </summary>
    private bool IsSeen(ProvinceTroopsItem item) =>
        item.model is { isVisible: true } && item.Node.IsActive && _area.Contains(item.Node.LocalPosition);

    private void AddScenery(in SceneryDecal decal)
    {
        // A decal's place is flat: its Y is the world's Z, and the height comes from the ground.
        var place = new Vector3(decal.place.X, heightAt(decal.place), decal.place.Y);
        if (_area.Contains(place))
            _resting.Add(decal.model, new SolidPlace(place, place.Y, decal.angle, decal.size));
    }

    /// <summary>
    /// The base goes into the static batch whatever the figure does. A figure that isn't at rest is
    /// left to AddMoving, so that it is never drawn twice.
    /// </summary>
    private void AddTroops(ProvinceTroopsItem item)
    {
        var place = PlaceOf(item);
        _resting.Add(sceneryModels.bases[BaseOf(sides.GetSideOf(item.infoPanel.flag))], place with { CatchesShadows = true });
        if (item.model!.troopsAnimator.isAtRest)
            AddFigure(_resting, item.model, OnBase(place));
    }

    private void CollectMoving(float time)
    {
        _moving.Clear();
        _ring.Clear();
        for (var i = 0; i < worldView.troopsItems.Count; i++)
            if (worldView.troopsItems[i] is var item && IsSeen(item))
                AddMoving(item, time);
        for (var i = 0; i < models.modelsInUse.Count; i++)
            if (models.modelsInUse[i] is { isVisible: true } model && _area.Contains(model.Node.LocalPosition))
                AddLent(model);
        _moving.Upload();
        _ring.Upload();
    }

    private void AddMoving(ProvinceTroopsItem item, float time)
    {
        var place = PlaceOf(item);
        // The size swings between 1 and 1.04: it is 1 at time 0, 1.04 at 0.8 seconds and 1 again
        // at 1.6.
        if (item.provinceId == selectedProvince.id)
            _ring.Add(sceneryModels.bases[MarkOf(sides.GetSideOf(item.infoPanel.flag))],
                place with { Size = 1 + Breath * (0.5f - 0.5f * MathF.Cos(2 * MathF.PI * time / BreathSeconds)) });
        if (!item.model!.troopsAnimator.isAtRest)
            AddFigure(_moving, item.model, OnBase(place));
    }

    /// <summary>Marching figures stand on a pale disc, or their olive would be lost among the trees.</summary>
    private void AddLent(ProvinceTroopsUnit3D figure)
    {
        var place = FigurePlaces.Find(figure.Node.LocalPosition, figure, heightAt);
        var isMarching = figure.template.troopsBranch == TroopsBranch.Land && figure.troopsAnimator.showsDust;
        if (isMarching)
            _moving.Add(sceneryModels.bases["base_marching"], place);
        // Only a figure with a disc is raised by the disc's height; planes and the rest keep their
        // place.
        AddFigure(_moving, figure, isMarching ? OnBase(place) : place);
    }

    private static void AddFigure(SolidBatch batch, ProvinceTroopsUnit3D figure, in SolidPlace place)
    {
        if (!figure.isAway)
            batch.Add(figure.solid, figure.Turn(place), figure.troopsAnimator.clip, figure.troopsAnimator.time);
    }

    private SolidPlace PlaceOf(ProvinceTroopsItem item) => FigurePlaces.Find(item.Node.LocalPosition, item.model!, heightAt);

    /// <summary>
    /// Foot and ground rise together, so the figure's height over its ground stays the same: 1.2
    /// over 1 becomes 1.225 over 1.025.
    /// </summary>
    private static SolidPlace OnBase(in SolidPlace place) =>
        place with { Foot = place.Foot + new Vector3(0, BaseTop, 0), Ground = place.Ground + BaseTop };

    private static string BaseOf(Side side) => side switch
    {
        Side.Own => "base_own",
        Side.Ally => "base_ally",
        Side.Enemy => "base_enemy",
        _ => "base_neutral",
    };

    /// <summary>
    /// Own and allied troops share the round mark, unlike their bases.
    /// </summary>
    private static string MarkOf(Side side) => side switch
    {
        Side.Enemy => "mark_diamond",
        Side.Neutral => "mark_square",
        _ => "mark_round",
    };
}
