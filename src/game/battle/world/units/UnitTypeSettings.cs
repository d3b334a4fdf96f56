namespace MapRoom.World;

public sealed record UnitTypeSettings(
    TroopsUnitType unitType,
    string nameLocalizationId,
    string descriptionLocalizationId,
    int movePoints,
    int softAttack,
    int hardAttack,
    int groundDefence,
    int airAttack,
    int airDefence,
    int tacticAttack,
    int navyAttack,
    int navyDefence,
    int range,
    float strengthFactor,
    int experience);
