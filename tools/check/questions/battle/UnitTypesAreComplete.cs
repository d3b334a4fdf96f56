using MapRoom.Framework;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Does each unit type stand once in the units' table and once in that of their names?</summary>
public sealed class UnitTypesAreComplete : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack)
    {
        var types = Enum.GetValues<TroopsUnitType>();
        return
        [
            .. Find.Differences("the unit type", types, Array.ConvertAll(pack.Get<UnitsParameters>("configs/units").units, unit => unit.unitType), "configs/units.json"),
            .. Find.Differences("the unit type", types, Array.ConvertAll(pack.Get<UnitsLocalizationConfig>("configs/units_localizations").units, unit => unit.unitType), "configs/units_localizations.json"),
        ];
    }
}
