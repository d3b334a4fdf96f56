namespace MapRoom.Playback;

/// <param name="type">One record for each kind.</param>
/// <param name="nameId">Key of the title.</param>
/// <param name="descriptionId">Key of the text with its numbered places; empty for none.</param>
/// <param name="importance">Where the news is shown.</param>
/// <param name="soundName">Sound group of the popup; may be empty.</param>
/// <param name="minumimParticipants">Least number of units in the battle; -1 for any.</param>
/// <param name="minumimDeaths">Least number of fallen units; -1 for any.</param>
/// <param name="additionalParameters">What only this kind needs.</param>
public sealed record NotificationParameters(
    GameplayNotificationType type,
    string nameId,
    string descriptionId,
    NotificationImportanceType importance,
    string soundName,
    int minumimParticipants,
    int minumimDeaths,
    string additionalParameters);
