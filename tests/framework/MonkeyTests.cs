using MapRoom.Tests.Kit;
using Xunit.Abstractions;

namespace MapRoom.Tests.Framework;

[Collection("Screens")]
public sealed class MonkeyTests(ITestOutputHelper output)
{
    /// <summary>MAPROOM_MONKEY_STEPS asks for longer runs, MAPROOM_MONKEY_SEED for other ones.</summary>
    private static readonly int Steps = ReadSetting("MAPROOM_MONKEY_STEPS", otherwise: 600), Seed = ReadSetting("MAPROOM_MONKEY_SEED", otherwise: 1);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Random_input_logs_no_error_jams_no_lock_and_loses_no_coin(bool beginsInBattle)
    {
        using var monkey = new Monkey(Seed, beginsInBattle ? new BattleStart("Europe1939", EuropeNation.France) : null);

        monkey.Play(Steps);

        output.WriteLine(string.Join(", ", monkey.Windows.Select(window => $"{window.Key} {window.Value}")));
        Assert.True(monkey.Windows.Count > 4, "The input reaches no windows");
    }

    private static int ReadSetting(string name, int otherwise) =>
        Environment.GetEnvironmentVariable(name) is { } text ? int.Parse(text, CultureInfo.InvariantCulture) : otherwise;
}
