namespace MapRoom.Ai;

public interface IAiNavyActionsPresetsConfig
{
    IReadOnlyList<AiNavyActionSettings> GetActionsListBy(string presetName);
}
