namespace MapRoom.Meta;

/// <summary>The asset "configs/start_bonuses", read by the menus and by the battle.</summary>
public sealed record StartBonusesConfig(ScenarioStartBonusesParameters[] scenariosStartBonuses);
