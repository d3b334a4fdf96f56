namespace MapRoom.Framework;

public interface IUnitsLocalizator
{
    /// <summary>The name of a unit type in the current language.</summary>
    string GetNameOfUnitsType(TroopsUnitType unitType);
}
