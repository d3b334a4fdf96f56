namespace MapRoom.World;

public sealed record ReleaseUnitIncomeScenarioSettings(
    string scenarioId,
    int infantryIncome,
    int eliteInfantryIncome,
    int motorizedIncome,
    int tanksIncome,
    int fieldArtilleryIncome,
    int rocketArtilleryIncome,
    int fightersIncome,
    int bombersIncome,
    int submarinesIncome,
    int destroyersIncome,
    int cruisersIncome,
    int battleshipsIncome);
