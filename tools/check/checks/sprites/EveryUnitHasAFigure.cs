namespace MapRoom.ContentCheck;

/// <summary>Is there a figure for each unit type of each set of troops that a country uses, and a file for each figure?</summary>
public sealed class EveryUnitHasAFigure : IContentCheck
{
    private const string Address = "models/units";

    public void Run(Pack pack, Faults faults)
    {
        var config = pack.Get<UnitsBattleViewIconsConfig>(Address);
        var files = pack.Files.List($"{Address}/", ".json").Select(address => Path.GetFileName(address)).ToHashSet();
        var used = pack.Get<CountriesConfig>("configs/countries").countries.Select(country => country.troopsSet);
        faults.In(Address).Complete("set", config.sets.Keys, used);
        faults.In(Address).At("types").Complete("unit type", config.types.Keys, Enum.GetValues<TroopsUnitType>());
        foreach (var (set, types) in config.sets)
        {
            faults.In(Address).At($"{set}").Complete("unit type", types.Keys, Enum.GetValues<TroopsUnitType>());
            faults.In(Address).At($"{set}").Expect(types.Values.All(levels => levels.Length > 0), "a unit type has no figure");
            faults.In(Address).At($"{set}").Known("figure", types.Values.SelectMany(levels => levels), files);
        }
    }
}
