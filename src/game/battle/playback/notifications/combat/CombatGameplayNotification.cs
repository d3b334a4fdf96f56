using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>A combat is told once: as a great battle, or else by what it cost the user.</summary>
public sealed class CombatGameplayNotification : BaseObject
{
    public CombatGameplayNotification(IBattleCommandsQueue commandsQueue, ICountriesRepository countriesRepository,
        IImportantBattleNotification importantBattleNotification, IUserLostTroopsNotification userLostTroopsNotification) =>
        commandsQueue.OnCommandPerformed += result =>
        {
            var neutralId = countriesRepository.neutralCountryId;
            if (result.combat is { } combat && combat.victimCountryId != neutralId && combat.aggressorCountryId != neutralId
                && !importantBattleNotification.TryCreateNotification(combat))
                userLostTroopsNotification.CreateNotificationFor(combat, result.commandDestinationProvince);
        };
}
