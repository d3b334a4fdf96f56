using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Sends the fighters in range up against an air strike, and brings them back with their losses.</summary>
public sealed class PatrolMovieClipProducer : MovieClipProducer, IBattleCommandPerformedAction
{
    /// <summary>A placeholder for the statistics of a combat that did not take place.</summary>
    private const int NoCombat = -1;

    private readonly IBattleCommandsAnimator _commandsAnimator;
    private readonly IBattleCommandsQueue _commandsQueue;
    private readonly IBattle _battle;
    private readonly IProvinceTroopsInfoProvider _troopsInfoProvider;

    /// <summary>From the fighters' province to the one that they guard.</summary>
    private readonly OrderedDictionary<int, int> _activePatrolProvinces = [];

    public PatrolMovieClipProducer(IBattleCommandsAnimator commandsAnimator, IBattleCommandsQueue commandsQueue, IBattle battle,
        IProvinceTroopsInfoProvider troopsInfoProvider)
    {
        (_commandsAnimator, _commandsQueue, _battle, _troopsInfoProvider) = (commandsAnimator, commandsQueue, battle, troopsInfoProvider);
        commandsQueue.OnCommandAdded += CommandAdded;
        commandsQueue.OnCommandCancelled += CommandCancelled;
    }

    /// <summary>The patrols' clips come before that of the strike's result.</summary>
    public int priority => 0;

    /// <summary>For the commands of a restored battle.</summary>
    public void ShowPendingCommands()
    {
        _activePatrolProvinces.Clear();
        foreach (var command in _commandsQueue.All())
            CommandAdded(command);
    }

    public void Perform(IBattleCommandsExecutionResult commandResult)
    {
        if (commandResult is not { combat: { combatType: BattleCommandType.Blow } combat, usedTroopsBranch: TroopsBranch.Air })
            return;
        foreach (var provinceId in GetPatrolsOver(commandResult.commandDestinationProvince))
        {
            var (total, killed) = combat.GetPatrolUnitsFrom(provinceId);
            var airfield = _troopsInfoProvider.GetTroopsInfoAt(provinceId);
            RegisterClip(new FinishPatrolUnitsTasksMovieClip(provinceId, total, killed, airfield, _commandsAnimator));
            _activePatrolProvinces.Remove(provinceId);
        }
    }

    private static bool IsAirStrike(IBattleCommand command) => command is { type: BattleCommandType.Blow, troopsBranch: TroopsBranch.Air };

    private void CommandAdded(IBattleCommand battleCommand)
    {
        if (!IsAirStrike(battleCommand))
            return;
        var victimProvinceId = battleCommand.destinationProvinceId;
        var patrolTasks = GetPatrolProvinces(victimProvinceId);
        foreach (var provinceId in patrolTasks.Keys)
            _activePatrolProvinces[provinceId] = victimProvinceId;
        if (patrolTasks.Count > 0)
            RegisterClip(new ActivatePatrolUnitsMovieClip(patrolTasks, victimProvinceId, _commandsAnimator));
    }

    private void CommandCancelled(IBattleCommand command)
    {
        if (!IsAirStrike(command) || GetStrikeTargets().Contains(command.destinationProvinceId))
            return;
        var patrols = GetPatrolsOver(command.destinationProvinceId);
        foreach (var provinceId in patrols)
            Retarget(provinceId);
        foreach (var provinceId in patrols.Where(provinceId => !_activePatrolProvinces.ContainsKey(provinceId)))
            _commandsAnimator.FinishPatrolAnimation(provinceId, NoCombat, NoCombat, _troopsInfoProvider.GetTroopsInfoAt(provinceId));
    }

    private void Retarget(int patrolProvinceId)
    {
        if (GetTargetForUnitsFrom(patrolProvinceId) is not { } target)
        {
            _activePatrolProvinces.Remove(patrolProvinceId);
            return;
        }
        _activePatrolProvinces[patrolProvinceId] = target;
        _commandsAnimator.ShowChangePatrolTargetAnimation(patrolProvinceId, target);
    }

    private int? GetTargetForUnitsFrom(int patrolProvinceId)
    {
        var ownerId = _battle.GetProvinceOwnerId(patrolProvinceId);
        foreach (var target in GetStrikeTargets())
            if (_battle.GetProvinceOwnerId(target) == ownerId && FindPatrolAt(patrolProvinceId, target) != null)
                return target;
        return null;
    }

    private OrderedDictionary<int, (int unitsTotal, int level)> GetPatrolProvinces(int victimProvinceId)
    {
        var patrols = new OrderedDictionary<int, (int unitsTotal, int level)>();
        if (_battle.GetPlayer(_battle.GetProvinceOwnerId(victimProvinceId)) is not { } owner)
            return patrols;
        foreach (var provinceId in owner.army.troopsProvinces)
            if (!_activePatrolProvinces.ContainsKey(provinceId) && FindPatrolAt(provinceId, victimProvinceId) is { fighters: var fighters })
                patrols[provinceId] = (fighters.Count, fighters[0].level);
        return patrols;
    }

    /// <summary>Null when it does not reach the target.</summary>
    private AirPatrol? FindPatrolAt(int provinceId, int targetProvinceId) =>
        AirPatrol.FindAt(provinceId, _battle.GetProvinceTroops(provinceId)) is { } patrol && patrol.Reaches(targetProvinceId, _battle)
            ? patrol
            : null;

    private IEnumerable<int> GetStrikeTargets() => _commandsQueue.All().Where(IsAirStrike).Select(strike => strike.destinationProvinceId);

    private int[] GetPatrolsOver(int provinceId) =>
        [.. _activePatrolProvinces.Where(patrol => patrol.Value == provinceId).Select(patrol => patrol.Key)];

    private sealed class ActivatePatrolUnitsMovieClip(
        OrderedDictionary<int, (int unitsTotal, int level)> patrolTasks, int victimProvinceId, IBattleCommandsAnimator commandsAnimator)
        : InstantMovieClip
    {
        protected override void Show(bool withAnimations)
        {
            if (withAnimations)
                foreach (var (provinceId, (unitsTotal, level)) in patrolTasks)
                    commandsAnimator.ShowPatrolAnimations(provinceId, victimProvinceId, unitsTotal, level);
        }
    }

    private sealed class FinishPatrolUnitsTasksMovieClip(
        int patrolUnitsSourceProvinceId, int patrolUnitsTotal, int killedPatrolUnitsTotal, IProvinceTroopsInfo airfield,
        IBattleCommandsAnimator commandsAnimator)
        : InstantMovieClip
    {
        protected override void Show(bool withAnimations) =>
            commandsAnimator.FinishPatrolAnimation(patrolUnitsSourceProvinceId, patrolUnitsTotal, killedPatrolUnitsTotal, airfield);
    }
}
