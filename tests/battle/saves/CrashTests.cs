using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class CrashTests
{
    private const int LongestLife = 1500; // milliseconds, for some twenty turns

    /// <summary>MAPROOM_CRASHES asks for more of them.</summary>
    private static readonly int Crashes =
        int.Parse(Environment.GetEnvironmentVariable("MAPROOM_CRASHES") ?? "4", CultureInfo.InvariantCulture);

    private readonly string _folder = Folders.NewTemporary();

    /// <summary>The process is killed at a random moment: while the AI moves, while it saves, while a battle starts.</summary>
    [Fact]
    public void Every_start_after_a_crash_goes_on_with_the_battle()
    {
        int? stored = null;
        for (var crash = 1; crash <= Crashes; crash++)
        {
            using var game = new KilledProcess(typeof(CrashTests).Assembly.Location, _folder);
            var turn = game.WaitForBattle();
            Assert.True(stored == null || turn >= stored, $"Start {crash} offers turn {turn}, though turn {stored} was on the disk");
            Thread.Sleep(crash * 617 % LongestLife);
            stored = game.Kill() ?? turn;
        }
    }
}
