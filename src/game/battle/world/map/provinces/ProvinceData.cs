using System.Numerics;

namespace MapRoom.World;

/// <summary>One province of the map with what the current scenario says of it.</summary>
public sealed class ProvinceData(int id, bool neutral, bool ocean, ProvinceObjectsLayout objectsLayout)
{
    private ProvincePropertiesSettings? _settings;

    public int provinceId => id;
    public int initialOwnerCountryId => _settings?.initialCountryId ?? 0;
    public bool provinceNeutral => neutral;
    public bool provinceOcean => ocean;
    public bool provinceCapital => _settings?.capital ?? false;
    public bool provincePort => _settings?.port ?? false;
    public bool provinceKey => _settings?.key ?? false;
    public bool provinceStrategic => _settings?.strategical ?? false;
    public bool provinceArmed => _settings?.armed ?? false;
    public bool provinceDock => _settings?.dock ?? false;
    public int provinceOwnerTurnIncome => _settings?.income ?? 0;
    public ProvinceObjectsLayout provinceObjectsLayout => objectsLayout;

    /// <summary>Where the troops stand; every distance and range is measured from here.</summary>
    public Vector3 center => objectsLayout.troopsIconsLocation.object3dModePosition;

    /// <summary>How many units of a type stand here at the start.</summary>
    public int GetUnitsTotal(TroopsUnitType unitType) => _settings?.GetUnitsTotal(unitType) ?? 0;

    public void SetProvinceSettings(ProvincePropertiesSettings? settings) => _settings = settings;
}
