namespace MapRoom.World;

/// <summary>The guerrillas have no bonuses: their units are as configured, and of level 1.</summary>
internal sealed class CountryUnitData(
    IUnitData data, IUnitsBonusesProvider? bonuses, float[] unitLevelsStrengthMods, float[] unitLevelsExpMods) : ICountryUnitData
{
    public TroopsUnitType unitType => data.unitType;

    public string nameLocalizationId => data.nameLocalizationId;

    public string descriptionLocalizationId => data.descriptionLocalizationId;

    public int movePoints => data.movePoints;

    public float strengthFactor => data.strengthFactor * (ModOfLevel(unitLevelsStrengthMods) + 1);

    public int experience => BonusRounding.Up((ModOfLevel(unitLevelsExpMods) + 1) * data.experience);

    public IReadOnlyList<TroopsParameters> allParameters => data.allParameters;

    public int GetParameterCurrentValue(TroopsParameters parameter, int unitId, IBattleCombatInfo? combatInfo)
    {
        var value = data.GetParameterValue(parameter);
        return bonuses?.GetUnitParameter(unitId, unitType, parameter, value, combatInfo) ?? value;
    }

    public int GetParameterMaxValue(TroopsParameters parameter)
    {
        var value = data.GetParameterValue(parameter);
        return bonuses?.GetUnitParameterMaxValue(unitType, parameter, value) ?? value;
    }

    public int GetLevelCurrentValue() => bonuses?.GetUnitLevel(unitType) ?? 1;

    /// <summary>Bonuses may lift a level above the table's end; it then counts like the last one.</summary>
    private float ModOfLevel(float[] mods) => mods[Math.Clamp(GetLevelCurrentValue() - 1, 0, mods.Length - 1)];
}
