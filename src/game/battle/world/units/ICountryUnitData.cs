namespace MapRoom.World;

/// <summary>A unit type as one country has it, with that country's bonuses.</summary>
public interface ICountryUnitData
{
    TroopsUnitType unitType { get; }

    string nameLocalizationId { get; }

    string descriptionLocalizationId { get; }

    int movePoints { get; }

    float strengthFactor { get; }

    int experience { get; }

    IReadOnlyList<TroopsParameters> allParameters { get; }

    int GetParameterCurrentValue(TroopsParameters parameter, int unitId, IBattleCombatInfo? combatInfo);

    /// <summary>The best reachable value, for displays.</summary>
    int GetParameterMaxValue(TroopsParameters parameter);

    int GetLevelCurrentValue();
}
