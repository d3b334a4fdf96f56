namespace MapRoom.World;

/// <summary>Creates all units and assigns their ids.</summary>
public interface ITroopsUnitsFactory
{
    int maxUnitsLevel { get; }

    int guerrillaCountryId { get; }

    string GetLocalizedLevel();

    string GetNameOfParameter(TroopsParameters parameterType, TroopsUnitType unitType);

    ICountryUnitData? GetUnitInfo(TroopsUnitType unitType, int countryId);

    string GetLocalizedName(TroopsUnitType unitType);

    /// <summary>A new unit; none for a type or country without data.</summary>
    IPlayerArmyTroopsUnit? CreateUnit(TroopsUnitType unitType, int countryId, bool forUserPlayer);

    /// <summary>A unit from a saved battle, with its old id. It may be on loan from another country than the holder's.</summary>
    IPlayerArmyTroopsUnit? CreateUnit(TroopsUnitType unitType, int holderCountryId, byte[] unitInternalState);
}
