namespace MapRoom.Ai;

/// <summary>The asset "configs/ai_paid_entities": the computer players' shopping lists.</summary>
public sealed record AiPlayersPaidEntitiesParameters(ScenarioPaidEntities[] scenarios);
