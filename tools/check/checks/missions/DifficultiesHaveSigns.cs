namespace MapRoom.ContentCheck;

/// <summary>Is there a picture for each mission's difficulty?</summary>
public sealed class DifficultiesHaveSigns : IContentCheck
{
    private const string Signs = "sprites/icons/difficulty_";

    public void Run(Pack pack, Faults faults)
    {
        var known = pack.Files.List(Signs, ".png").Select(sign => sign[Signs.Length..]).ToArray();
        foreach (var scenario in pack.Scenarios)
            foreach (var country in scenario.Missions)
                foreach (var mission in country.missions)
                    faults.In("configs/tasks").At(scenario.Id).At($"country {country.countryId}").At($"mission {mission.index}")
                        .Known("difficulty", mission.difficulty, known);
    }
}
