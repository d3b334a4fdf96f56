namespace MapRoom.ContentCheck;

/// <summary>Does each unit type stand once in the units' table and once in that of their names?</summary>
public sealed class UnitTypesAreComplete : IContentCheck
{
    private const string Units = "configs/units", Names = "configs/units_localizations";

    public void Run(Pack pack, Faults faults)
    {
        var types = Enum.GetValues<TroopsUnitType>();
        faults.In(Units).Exactly("unit type", pack.Get<UnitsParameters>(Units).units.Select(unit => unit.unitType), types);
        faults.In(Names).Exactly("unit type", pack.Get<UnitsLocalizationConfig>(Names).units.Select(unit => unit.unitType), types);
    }
}
