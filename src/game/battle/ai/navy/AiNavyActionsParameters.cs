namespace MapRoom.Ai;

/// <summary>The asset "configs/ai_navy_actions".</summary>
public sealed record AiNavyActionsParameters(AiNavyActionPresetParameters[] presets);
