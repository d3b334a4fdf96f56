namespace MapRoom.World;

/// <summary>A unit type as configured.</summary>
public interface IUnitData
{
    TroopsUnitType unitType { get; }

    string nameLocalizationId { get; }

    string descriptionLocalizationId { get; }

    int movePoints { get; }

    IReadOnlyList<TroopsParameters> allParameters { get; }

    int GetParameterValue(TroopsParameters parameter);

    float strengthFactor { get; }

    int experience { get; }
}
