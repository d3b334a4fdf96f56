using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>A combat is told once: as a great battle, or else by what it cost the user.</summary>
public sealed class CombatGameplayNotification : BaseObject
{
    private readonly IImportantBattleNotification _importantBattleNotification;
    private readonly IUserLostTroopsNotification _userLostTroopsNotification;
    private readonly ICountriesRepository _countriesRepository;

    public CombatGameplayNotification(IBattleCommandsQueue commandsQueue, ICountriesRepository countriesRepository,
        IImportantBattleNotification importantBattleNotification, IUserLostTroopsNotification userLostTroopsNotification)
    {
        _countriesRepository = countriesRepository;
        _importantBattleNotification = importantBattleNotification;
        _userLostTroopsNotification = userLostTroopsNotification;
        commandsQueue.OnCommandPerformed += Report;
    }

    private void Report(IBattleCommandsExecutionResult result)
    {
        var neutralId = _countriesRepository.neutralCountryId;
        if (result.combat is not { } combat || combat.victimCountryId == neutralId || combat.aggressorCountryId == neutralId)
            return;
        if (!_importantBattleNotification.TryCreateNotification(combat))
            _userLostTroopsNotification.CreateNotificationFor(combat, result.commandDestinationProvince);
    }
}
