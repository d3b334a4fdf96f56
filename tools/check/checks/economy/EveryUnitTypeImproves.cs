namespace MapRoom.ContentCheck;

/// <summary>Does each army have a technology that improves each unit type?</summary>
public sealed class EveryUnitTypeImproves : IContentCheck
{
    private const string Address = "configs/science";

    public void Run(Pack pack, Faults faults)
    {
        foreach (var union in pack.Get<ScienceConfig>(Address).unions)
        {
            var here = faults.In(Address).At($"{union.union}");
            var improved = union.trees.SelectMany(tree => tree.techs).Where(tech => tech.type == TechnologyType.Military)
                .SelectMany(tech => Json.Parse<MilitaryTechnologyParameters>(tech.parameters, "a technology").unitTypes);
            foreach (var type in Enum.GetValues<TroopsUnitType>().Except(improved))
                here.Add($"no technology improves {type}; name it in the unit_types of one");
        }
    }
}
