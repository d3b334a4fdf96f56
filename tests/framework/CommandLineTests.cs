using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Framework;

public sealed class CommandLineTests
{
    private readonly string _folder = Folders.NewTemporary();

    [Theory]
    [InlineData("--after", "NaN")]
    [InlineData("--after", "1e30")]
    [InlineData("--battle", "Europe1939")]
    [InlineData("--size", "1280")]
    public void A_malformed_value_gets_the_usage(string option, string value)
    {
        using var game = new GameProcess(_folder, option, value);

        Assert.Equal(2, game.WaitForExit());
        Assert.Contains("maproom [options]", game.ReadErrors(), StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(false, "Your progress is saved.")]
    [InlineData(true, "Your latest progress could not be saved")]
    public void A_game_that_fails_tells_whether_the_progress_is_saved(bool isDiskBroken, string word)
    {
        if (isDiskBroken)
            Directory.CreateDirectory(Path.Combine(_folder, "progress.store.new", "in the way"));
        using var game = GameProcess.StartWithoutDisplay(_folder, "--cloud", _folder, "--content", "missing");

        Assert.Equal(1, game.WaitForExit());
        Assert.Contains(word, game.ReadErrors(), StringComparison.Ordinal);
    }

    [Fact]
    public void A_battle_that_cannot_start_leaves_its_log_where_the_message_says()
    {
        using var game = GameProcess.StartWithTemporaryFilesIn(_folder, "--battle", "Nowhere:1:0", "--shot", "none.png");

        Assert.Equal(1, game.WaitForExit());
        var log = Assert.Single(Directory.GetFiles(_folder, "log.txt", SearchOption.AllDirectories));
        Assert.Contains("ERROR the game ended", File.ReadAllText(log), StringComparison.Ordinal);
        Assert.Contains(log, game.ReadErrors(), StringComparison.Ordinal);
    }

    [WindowFact]
    public void A_picture_that_cannot_be_saved_ends_the_game_with_a_word()
    {
        using var game = new GameProcess(_folder, "--shot", Path.Combine(_folder, "missing", "shot.png"), "--after", "0");

        Assert.Equal(1, game.WaitForExit());
        Assert.Contains("The picture cannot be saved", game.ReadErrors(), StringComparison.Ordinal);
    }

    [WindowFact]
    public void A_battle_without_a_data_folder_leaves_none_behind()
    {
        var shot = Path.Combine(_folder, "shot.png");
        using var game = GameProcess.StartWithTemporaryFilesIn(_folder, "--battle", "Europe1939:34:0", "--shot", shot, "--after", "1");
        Assert.True(SpinWait.SpinUntil(() => Directory.GetDirectories(_folder, "maproom-*").Length == 1, TimeSpan.FromMinutes(1)));

        Assert.Equal(0, game.WaitForExit());
        Assert.Empty(Directory.GetDirectories(_folder, "maproom-*"));
    }
}
