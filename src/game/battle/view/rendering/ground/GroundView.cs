/*
 * Draws the ground in two passes, the water first and the land blended over it. The constructor
 * makes the textures, binds those that stay the same to the two effects and builds two pairs of
 * meshes: one that follows the terrain and a coarse one at height zero. Per frame, DrawWater and
 * DrawLand set what depends on the camera and the look through Prepare, then choose the mesh by
 * whether the look is flat. The view mask's place is passed anew with each draw, because its area
 * moves while its texture stays the same object.
 */
using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.BattleView;

/// <summary>Water and land. Land lies on the water and ends in a soft edge of one screen pixel along the coast.</summary>
public sealed class GroundView : IDisposable
{
    private const int FlatColumns = 64, GrainSampler = 4;
    private const float Waves = 0.7f, Shadows = 0.34f, FlatGrain = 0.06f, NearGrain = 0.09f, StripePixels = 18;

    /// <summary>With the map's colours switched on, so much more of them shows on the landscape.</summary>
    private const float SolidColours = 0.3f;

    private static readonly Vector3 NearLamp = new(0.97f, 0.92f, 0.84f);

    private readonly GraphicsDevice _device;
    private readonly GroundTextures _textures;
    private readonly Effect _landEffect, _waterEffect;
    private readonly CellMesh<VertexPosition> _land, _water, _flatLand, _flatWater;
    private readonly float _worldToPixels;

    public GroundView(
        GraphicsDevice device, EffectShelf effects, MapPictureData data, TerrainHeights terrain, CellGrid grid, float pixelsPerWorldUnit,
        Texture2D owners, ViewMask mask)
    {
        _device = device;
        _worldToPixels = pixelsPerWorldUnit;
        _textures = new GroundTextures(device, data);
        _landEffect = effects.Make("ground", "land").Set("Paper", _textures.Paper).Set("Owners", owners).Set("Coast", _textures.Coast)
            .Set("Mask", mask.Texture).Set("Grain", _textures.Grain).Set("Map", grid.Ground.Place);
        _waterEffect = effects.Make("ground", "water").Set("Sea", _textures.Sea).Set("Coast", _textures.Coast).Set("Mask", mask.Texture)
            .Set("Map", grid.Ground.Place);
        // Two separate builders, because they are filled at the same time and must not share
        // vertex lists. The device meshes are made afterwards on the calling thread.
        var near = new GroundSquares(grid);
        var flat = new GroundSquares(grid);
        Parallel.Invoke(
            () => near.Add(data.coast, pixelsPerWorldUnit, terrain.columns, terrain.HeightAt),
            () => flat.Add(data.coast, pixelsPerWorldUnit, FlatColumns, _ => 0));
        (_land, _water) = near.Build(device);
        (_flatLand, _flatWater) = flat.Build(device);
    }

    public void DrawWater(MapFrame frame, ViewMask mask)
    {
        var look = frame.Look;
        // Water is opaque and writes depth. It has to be there before the land, whose soft edge
        // blends with what is already drawn.
        _device.Use(BlendState.Opaque, DepthStencilState.Default);
        // Waves fade out as the political look comes in, and shadows fade with the relief: at
        // political 0.5 the waves are at 0.35.
        Prepare(_waterEffect, frame, mask).Set("Water", new Vector3(frame.Time, Waves * (1 - look.political), Shadows * look.relief));
        (look.isFlat ? _flatWater : _water).Draw(_waterEffect, frame.Visible);
    }

    public void DrawLand(MapFrame frame, ViewMask mask, bool hasSolidColours)
    {
        var look = frame.Look;
        _device.Use(BlendState.AlphaBlend, DepthStencilState.Default);
        // The grain repeats across the map, so its sampler must wrap; clamping would smear the
        // texture's edge over everything past the first tile.
        _device.SamplerStates[GrainSampler] = SamplerState.LinearWrap;
        // The extra colour shrinks as the political look grows, as that look brings its own: 0.3
        // at political 0, 0.15 at one half, nothing at 1.
        var colours = hasSolidColours ? SolidColours * (1 - look.political) : 0;
        Prepare(_landEffect, frame, mask)
            .Set("Tint", new Vector4(look.tint.X + colours, look.tint.Y + colours / 2, look.tint.Z,
                float.Lerp(FlatGrain, NearGrain, look.relief)))
            .Set("Dryness", look.countryNames)
            .Set("Lamp", new Vector4(Vector3.Lerp(Vector3.One, NearLamp, look.relief), Shadows * look.relief));
        (look.isFlat ? _flatLand : _land).Draw(_landEffect, frame.Visible);
    }

    /// <summary>
    /// Releases what the constructor made for itself. The owners' texture and the mask were handed
    /// in and are left alone.
    /// </summary>
    public void Dispose()
    {
        _textures.Dispose();
        _land.Dispose();
        _water.Dispose();
        _flatLand.Dispose();
        _flatWater.Dispose();
    }

    /// <summary>
    /// Sets the parameters that land and water share and returns the effect, so that the caller can
    /// chain its own. CoastSteps is multiplied by 255 because a byte channel reaches a shader as a
    /// fraction of 255.
    /// </summary>
    private Effect Prepare(Effect effect, MapFrame frame, ViewMask mask) => effect
        .Set("ViewProjection", frame.ViewProjection)
        .Set("Ground", new Vector2(frame.Look.relief, frame.Focal / _worldToPixels))
        .Set("Hatching", 1 / frame.ToSteadyLength(StripePixels * frame.StyleScale))
        .Set("CoastSteps", CoastTexels.Steps * byte.MaxValue)
        .Set("MaskPlace", mask.Area.Place);
}
