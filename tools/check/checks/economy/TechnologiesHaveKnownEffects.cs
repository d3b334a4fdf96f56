namespace MapRoom.ContentCheck;

/// <summary>Can the game read what each technology does?</summary>
public sealed class TechnologiesHaveKnownEffects : IContentCheck
{
    private const string Address = "configs/science";

    public void Run(Pack pack, Faults faults)
    {
        foreach (var union in pack.Get<ScienceConfig>(Address).unions)
            foreach (var tree in union.trees)
                foreach (var tech in tree.techs)
                    Check(tech, faults.In(Address).At($"{union.union}").At($"{tree.type}").At($"technology {tech.index}"));
    }

    private static void Check(TechnologyParameters tech, Faults faults)
    {
        try
        {
            if (Read(tech.type, tech.parameters) is MilitaryTechnologyParameters { unitTypes: [] })
                faults.Add("unit_types must name at least one type");
        }
        catch (InvalidDataException error)
        {
            faults.Add(error.Message);
        }
    }

    private static object? Read(TechnologyType type, string text) => type switch
    {
        TechnologyType.Empty => null,
        TechnologyType.Military => Json.Parse<MilitaryTechnologyParameters>(text, "a technology"),
        TechnologyType.DecreaseResearchTime =>
            DecreaseResearchTimeBonus.From(Json.Parse<DecreaseResearchTimeParameters>(text, "a technology")),
        TechnologyType.DecreaseHirePrice => DecreaseHirePriceBonus.From(Json.Parse<DecreaseHirePriceParameters>(text, "a technology")),
        TechnologyType.IncreaseChanceOfSuccessAction or TechnologyType.ReduceDiplomacyActionPrice =>
            Json.Parse<DiplomacyActionsTechnologyParameters>(text, "a technology"),
        _ => Json.Parse<SimpleTechnologyParameters>(text, "a technology"),
    };
}
