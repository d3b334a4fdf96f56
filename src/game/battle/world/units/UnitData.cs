namespace MapRoom.World;

internal sealed class UnitData(UnitTypeSettings settings) : IUnitData
{
    private static readonly TroopsParameters[] AllParameters =
    [
        TroopsParameters.SoftAttack, TroopsParameters.HardAttack, TroopsParameters.AirAttack, TroopsParameters.AirDef,
        TroopsParameters.NavyAttack, TroopsParameters.GroundDef, TroopsParameters.TacticAttack, TroopsParameters.NavyDef,
        TroopsParameters.Range,
    ];

    public TroopsUnitType unitType => settings.unitType;

    public string nameLocalizationId => settings.nameLocalizationId;

    public string descriptionLocalizationId => settings.descriptionLocalizationId;

    public int movePoints => settings.movePoints;

    public IReadOnlyList<TroopsParameters> allParameters => AllParameters;

    public float strengthFactor => settings.strengthFactor;

    public int experience => settings.experience;

    public int GetParameterValue(TroopsParameters parameter) => parameter switch
    {
        TroopsParameters.SoftAttack => settings.softAttack,
        TroopsParameters.HardAttack => settings.hardAttack,
        TroopsParameters.AirAttack => settings.airAttack,
        TroopsParameters.TacticAttack => settings.tacticAttack,
        TroopsParameters.NavyAttack => settings.navyAttack,
        TroopsParameters.GroundDef => settings.groundDefence,
        TroopsParameters.AirDef => settings.airDefence,
        TroopsParameters.NavyDef => settings.navyDefence,
        TroopsParameters.Range => settings.range,
        _ => throw new ArgumentOutOfRangeException(nameof(parameter), parameter, null),
    };
}
