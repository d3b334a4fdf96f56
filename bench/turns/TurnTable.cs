namespace MapRoom.Bench;

/// <summary>Lets computers play a war and prints a line for each turn.</summary>
internal static class TurnTable
{
    public static void Print(string scenario, int country, int seed, int turns)
    {
        using var war = new MeasuredWar(scenario, country, seed);
        Console.WriteLine("turn      ms  work ms  longest frame  fronts  conquests  provinces  units  memory MB  save KB");
        for (var i = 0; i < turns && war.GoesOn; i++)
        {
            var turn = war.PlayRound();
            Console.WriteLine(
                $"{turn.Number,4}  {turn.Elapsed,6:0.0}  {turn.Work,7:0.0}  {turn.LongestFrame,13:0.0}  {turn.Fronts,6}  "
                    + $"{turn.Conquests,9}  "
                + $"{turn.Provinces,9}  {turn.Units,5}  {turn.Memory,9:0.0}  {turn.SavedBytes / 1024f,7:0.0}");
        }
    }
}
