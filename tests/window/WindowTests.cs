using System.Drawing;
using MapRoom.Tests.Kit;
using StbImageSharp;

namespace MapRoom.Tests.Window;

public sealed class WindowTests
{
    private const int Width = 1280, Height = 720;
    private const float MovingWater = 0.1f;
    private readonly string _data = Folders.NewTemporary();

    [WindowFact]
    public void A_new_user_gets_a_window_with_a_picture_in_it_and_a_folder_for_their_progress()
    {
        var shot = Path.Combine(_data, "shot.png");
        var userData = Path.Combine(_data, "not", "there");

        using var game = GameProcess.StartForNewUser(userData, "--shot", shot, "--after", "1", "--size", "800x600");

        Assert.Equal(0, game.WaitForExit());
        Assert.True(File.Exists(Path.Combine(userData, "Map Room", "progress.store")));
        var picture = ImageResult.FromMemory(File.ReadAllBytes(shot), ColorComponents.RedGreenBlue);
        Assert.Equal((Width, Height), (picture.Width, picture.Height));
        Assert.True(picture.Data.Distinct().Count() > 50, "the window shows one colour or a few");
    }

    [WindowFact]
    public void A_second_game_leaves_the_first_ones_progress_alone()
    {
        using var first = new GameProcess(_data);
        SpinWait.SpinUntil(() => File.Exists(Path.Combine(_data, "log.txt")), TimeSpan.FromSeconds(20));

        using var second = new GameProcess(_data, "--shot", Path.Combine(_data, "shot.png"));

        Assert.Contains("running already", second.ReadErrors(), StringComparison.Ordinal);
    }

    [WindowFact]
    public void In_every_level_a_resting_map_stands_still_and_allocates_nothing()
    {
        using var viewer = GameProcess.StartMapViewer("--check");

        Assert.True(viewer.WaitForExit() == 0, viewer.ReadErrors());
    }

    [WindowFact]
    public void A_map_looks_the_same_after_its_window_was_resized_and_put_back()
    {
        using var display = new Display();
        display.MoveMouse(new Point(Width / 2, Height / 2));
        using var game = new GameProcess(_data, "--battle", "Europe1939:34:0", "--seed", "1");
        game.WaitForLog(1, "Replay ends");
        var before = WaitForRest(game, display);

        display.ResizeWindow(Width * 5 / 4, Height * 5 / 4);
        game.WaitUntil(() => display.Look(Width, Height).ShareUnlike(before) > 0.5f, "the larger window");
        WaitForRest(game, display);
        display.ResizeWindow(Width, Height);

        game.WaitUntil(() => display.Look(Width, Height).ShareUnlike(before) < MovingWater, "the same picture as before");
    }

    [WindowFact]
    public void A_player_without_OpenGL_learns_what_is_missing() => CheckThatOpenGlIsAskedFor("SDL_OPENGL_LIBRARY");

    [WindowFact]
    public void So_does_one_whose_driver_does_not_load() => CheckThatOpenGlIsAskedFor("LIBGL_DRIVERS_PATH");

    private void CheckThatOpenGlIsAskedFor(string missing)
    {
        using var game = GameProcess.StartWithout(missing, _data);

        Assert.Equal(1, game.WaitForExit());
        Assert.Contains("OpenGL 2.1", game.ReadErrors(), StringComparison.Ordinal);
    }

    /// <summary>Until several pictures, a second apart, show the same: a busy machine may take long to fly and to fade.</summary>
    private static Snapshot WaitForRest(GameProcess game, Display display)
    {
        const int AlikePictures = 3;
        var last = display.Look(Width, Height);
        var alike = 0;
        game.WaitUntil(() =>
        {
            Thread.Sleep(TimeSpan.FromSeconds(1));
            var next = display.Look(Width, Height);
            alike = next.ShareUnlike(last) < MovingWater ? alike + 1 : 0;
            last = next;
            return alike == AlikePictures;
        }, "a picture at rest");
        return last;
    }
}
