using MapRoom.Commands;
using MapRoom.Playback;

namespace MapRoom.Economy;

/// <summary>Volunteers come after a lost combat that is great enough to be news.</summary>
public sealed class SpawnVolunteersForGreatDefeatAbility : SpawnVolunteersAbility
{
    private readonly IGameplayNotificationInfo _greatDefeat;

    public SpawnVolunteersForGreatDefeatAbility(
        IPassiveAbilityParameters ability, IVolunteersSpawner spawner, IGameplayNotificationsRepository notifications,
        IBattleCommandsQueue commands)
        : base(ability, spawner)
    {
        _greatDefeat = notifications.GetInfoFor(GameplayNotificationType.UserImportantDefeat);
        commands.OnCommandPerformed += CommandPerformed;
    }

    private void CommandPerformed(IBattleCommandsExecutionResult result)
    {
        if (result.combat is not { } combat)
            return;
        var loserId = combat.aggressorWin ? combat.victimCountryId : combat.aggressorCountryId;
        var isGreat = combat.participantsCount >= _greatDefeat.minParticipants && combat.killedUnits.Count >= _greatDefeat.minDeaths;
        if (loserId == owner.country.id && isGreat)
            SpawnVolunteers();
    }
}
