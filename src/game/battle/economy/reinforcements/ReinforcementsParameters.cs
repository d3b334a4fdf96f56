namespace MapRoom.Economy;

/// <summary>The asset "configs/reinforcements": all offers of troops, and which country gets which.</summary>
public sealed record ReinforcementsParameters(
    ReinforcementsSettings[] availableReinforcements,
    CountryScenarioReinforcementsSettings[] scenariosReinforcements,
    int resetCooldownPrice = 100,
    int maxReinforcementsCooldown = 7);
