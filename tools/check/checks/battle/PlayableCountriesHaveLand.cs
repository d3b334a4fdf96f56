namespace MapRoom.ContentCheck;

/// <summary>Does each country that the user may lead own land at the start? Without it, it is destroyed at once.</summary>
public sealed class PlayableCountriesHaveLand : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Scenarios)
            faults.In("configs/tasks").At(scenario.Id).Known("country with land", scenario.Playable, scenario.Players);
    }
}
