namespace MapRoom.ContentCheck;

/// <summary>Can the game read what each start bonus gives?</summary>
public sealed class StartBonusesHaveKnownEffects : IContentCheck
{
    public static readonly string[] Trees = ["Military", "NonMilitary", .. Enum.GetNames<ScienceTreeType>()];

    private const string Address = "configs/start_bonuses";

    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Get<StartBonusesConfig>(Address).scenariosStartBonuses)
            foreach (var bonus in scenario.startBonuses)
                Check(bonus, faults.In(Address).At(scenario.scenarioId).At($"bonus {bonus.index}"));
    }

    private static void Check(StartBonusParameters bonus, Faults faults)
    {
        try
        {
            if (Json.Parse(bonus.parameters, "parameters", TypeOf(bonus.type)) is BonusScienceTechnologyParameters research)
                faults.Known("research tree", research.scienceTree, Trees);
        }
        catch (InvalidDataException fault)
        {
            faults.Add(fault.Message);
        }
    }

    private static Type TypeOf(StartBonusType type) => type switch
    {
        StartBonusType.AdditionalUnits => typeof(AdditionalUnitsParameters),
        StartBonusType.LevelUpUnits => typeof(LevelUpParameters),
        StartBonusType.ScienceTechnology => typeof(BonusScienceTechnologyParameters),
        StartBonusType.DiplomacyPoints => typeof(AdditionalDiplomacyPointsParameters),
        _ => typeof(AdditionalResourcesParameters),
    };
}
