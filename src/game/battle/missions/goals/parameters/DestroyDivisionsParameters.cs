namespace MapRoom.Missions;

/// <summary>The C of isVictoryСonditions is a Cyrillic letter, as in the missions' configuration.</summary>
public sealed record DestroyDivisionsParameters(
    int? countryId = null, TroopsUnitType[]? unitType = null, int amount = 0, bool isVictoryСonditions = false);
