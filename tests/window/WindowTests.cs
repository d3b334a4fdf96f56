using MapRoom.Tests.Kit;
using StbImageSharp;

namespace MapRoom.Tests.Window;

public sealed class WindowTests
{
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
        Assert.Equal((1280, 720), (picture.Width, picture.Height));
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
    public void A_player_without_OpenGL_learns_what_is_missing()
    {
        using var game = GameProcess.StartWithoutOpenGl(_data);

        Assert.Equal(1, game.WaitForExit());
        Assert.Contains("OpenGL 2.1", game.ReadErrors(), StringComparison.Ordinal);
    }
}
