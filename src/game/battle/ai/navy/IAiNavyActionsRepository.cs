namespace MapRoom.Ai;

public interface IAiNavyActionsRepository
{
    /// <summary>In the preset's order, each with the weight that it has there.</summary>
    IReadOnlyList<IAiNavyAction> GetActionsForPreset(string presetName);
}
