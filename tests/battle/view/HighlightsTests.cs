/*
 * Checks the rings under highlighted troops, the bouncing pointer, the pulsing province mark and
 * the shadows of a frame. HighlightPort builds a renderer with one ring at RedPort, and the stub
 * device decides how rich the picture is. Rings and the pointer are plain functions of time and
 * can be asked for any moment, while the province mark needs frames to be run.
 */
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>What points at troops, and what a weak device shows of it.</summary>
public sealed class HighlightsTests
{
    private readonly Frames _frames = new();
    private readonly Stub<IDevicePerformanceLevelProvider> _device = new();

    [Theory]
    [InlineData(DevicePerformanceLevel.Normal, true)]
    [InlineData(DevicePerformanceLevel.Low, false)]
    public void Rings_pulse_and_shadows_fall_only_on_a_strong_device(DevicePerformanceLevel level, bool expected)
    {
        // Set before the renderer and the frame are built, so it does not matter when they read
        // it.
        _device.With(nameof(IDevicePerformanceLevelProvider.level), level);

        var ring = Assert.Single(HighlightPort().GetHighlights(MapLayers.TerrainEffects));
        // Half a second apart, a pulsing circle must differ and a still one must be equal.
        Assert.Equal(expected, ring.GetCircle(0, time: 2.2f) != ring.GetCircle(0, time: 2.7f));
        // A weak device loses the pulse, not the ring.
        Assert.True(ring.GetCircle(0, time: 2.2f).Opacity > 0);

        // The fade has a provider of its own, so the level under test reaches the frame only
        // through the stub.
        var fade = new MapLookFade(_frames.Stage, new DevicePerformanceLevelProvider());
        fade.InitializeForMapZoomLevel(MapViewCameraZoomLevel.X1View3D, distanceFromMap: 0, rotationAngle: 0);
        var frame = new MapFrame(new Camera(new Screen(1280, 720, device: null)), fade, _device.Object);
        frame.Begin(time: 1);
        Assert.Equal(expected, frame.HasShadows);
    }

    /// <summary>
    /// The same highlighted port is asked for another layer, where the list must be empty.
    /// </summary>
    [Fact]
    public void The_political_map_shows_no_rings() => Assert.Empty(HighlightPort().GetHighlights(MapLayers.ProvinceBorders));

    [Fact]
    public void The_pointer_sinks_and_rises_in_two_seconds_each()
    {
        // Equal heights at 1 and 5 fit a round of four seconds. The twenty steps below show it
        // sinking from 1 to 3, which leaves 3 to 5 for the rise.
        Assert.Equal(TroopsPointer.GetRise(1), TroopsPointer.GetRise(5), 0.001f);
        Assert.All(Enumerable.Range(0, 20), step =>
            Assert.True(TroopsPointer.GetRise(1 + step / 10f) > TroopsPointer.GetRise(1 + (step + 1) / 10f)));
    }

    [Fact]
    public void A_province_to_look_at_pulses_for_a_second()
    {
        var map = SmallMap.Create();
        var marks = new ProvincesMarks();
        // The stub plays a clip as soon as it is added, so PointTo starts the pulse without a real
        // queue of clips.
        var cinema = new Stub<ICinema>().Do(nameof(ICinema.AddClip), (IMovieClip clip) =>
            clip.Play(showAnimations: true, MapViewCameraZoomLevel.X3View2DLandscape, finishedCallback: null));

        new ImportantProvincePointer(cinema.Object, marks, _frames, _frames.Stage).PointTo(Place.RedPort);
        var shine = new List<float>();
        // 55 frames stay just within the second, so the mark still exists whenever its shine is
        // read. The ten frames that follow pass the end.
        _frames.Run(55, update: _ => shine.Add(MarkedProvinces.Find(map.provinces, marks, selectedProvince: -1).Shine));
        Assert.InRange(shine.Min(), 0, 0.1f);
        Assert.InRange(shine.Max(), 0.9f, 1);

        _frames.Run(10);
        Assert.Null(marks.GetMark(Place.RedPort));
    }

    private TroopsTerrainHighlightRenderer HighlightPort()
    {
        var map = SmallMap.Create();
        var renderer = new TroopsTerrainHighlightRenderer(map.provinces, map.general, new ScriptedRandom(), _frames.Stage, _device.Object);
        renderer.HighlightTroopsAt(Place.RedPort, radius: 2, speed: 2);
        return renderer;
    }
}
