using MapRoom.Commands;

namespace MapRoom.Missions;

/// <summary>A number of units is killed in combat: the enemy's as a goal, a country's own as a condition of defeat.</summary>
public sealed class DestroyDivisionsTask : CountingTask<DestroyDivisionsParameters>
{
    private readonly IPlayersRepository _playersRepository;

    public DestroyDivisionsTask(
        ITaskInfo<DestroyDivisionsParameters> info, IBattleCommandsQueue commandsQueue, IPlayersRepository playersRepository)
        : base(info, info.parameters.amount)
    {
        _playersRepository = playersRepository;
        counterType += parameters.unitType is [var first, ..] ? first : TroopsUnitType.Tanks;
        commandsQueue.OnCommandPerformed += OnCommandPerformed;
        UpdateCounter();
    }

    public override bool isLost => !IsConditionPerformed() && !CheckForFeasibility();

    private int userCountryId => _playersRepository.userPlayer.country.id;

    public override bool CheckForFeasibility() =>
        parameters.countryId is not { } countryId || _playersRepository.GetPlayerByCountryId(countryId) is { isDestroyed: false };

    private void OnCommandPerformed(IBattleCommandsExecutionResult result) =>
        currentAmount += result.combat?.killedUnits?.Count(Counts) ?? 0;

    private bool Counts(KilledUnit unit) => (parameters.unitType == null || parameters.unitType.Contains(unit.unitType))
        && (parameters.isVictoryConditions ? IsKilledByUser(unit) : unit.ownerCountryId == (parameters.countryId ?? userCountryId));

    private bool IsKilledByUser(KilledUnit unit) =>
        unit.killerCountryId == userCountryId && (parameters.countryId == null || parameters.countryId == unit.ownerCountryId);
}
