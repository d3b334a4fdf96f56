using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Turns the defenders of a province towards its first attacker and lets them fire.</summary>
public sealed class AttackDefendersMovieClipProducer : MovieClipProducer
{
    private readonly IBattleCommandsAnimator _commandsAnimator;
    private readonly IBattleCommandsQueue _commandsQueue;
    private readonly IBattle _battle;

    public AttackDefendersMovieClipProducer(IBattleCommandsAnimator commandsAnimator, IBattleCommandsQueue commandsQueue, IBattle battle)
    {
        (_commandsAnimator, _commandsQueue, _battle) = (commandsAnimator, commandsQueue, battle);
        commandsQueue.OnCommandAdded += CommandAdded;
        commandsQueue.OnCommandCancelled += CommandCancelled;
    }

    /// <summary>For the commands of a restored battle.</summary>
    public void ShowPendingCommands()
    {
        foreach (var command in _commandsQueue.All())
            CommandAdded(command);
    }

    private void CommandAdded(IBattleCommand battleCommand)
    {
        if (battleCommand.type == BattleCommandType.Attack
            && GetCommandsTo(battleCommand.destinationProvinceId).FirstOrDefault() == battleCommand)
            TurnDefendersTo(battleCommand);
    }

    private void CommandCancelled(IBattleCommand command)
    {
        if (command.type != BattleCommandType.Attack)
            return;
        if (GetCommandsTo(command.destinationProvinceId).FirstOrDefault(other => other.type == BattleCommandType.Attack) is { } nextAttack)
            TurnDefendersTo(nextAttack);
        else
            _commandsAnimator.CancelDefendersAnimation(command.destinationProvinceId);
    }

    private IEnumerable<IBattleCommand> GetCommandsTo(int provinceId) =>
        _commandsQueue.All().Where(command => command.destinationProvinceId == provinceId);

    private void TurnDefendersTo(IBattleCommand attack)
    {
        var defenders = FindDefenders(attack.destinationProvinceId, attack.troopsBranch);
        if (defenders.Count == 0)
            return;
        var (unitType, level) = LeadingUnit.Of(defenders);
        RegisterClip(new AttackDefendersMovieClip(
            attack.destinationProvinceId, attack.sourceProvinceId, unitType, level, _commandsAnimator));
    }

    /// <summary>Artillery does not hold a line, and aircraft answer with patrols.</summary>
    private List<IPlayerArmyTroopsUnit> FindDefenders(int provinceId, TroopsBranch branch) =>
        branch == TroopsBranch.Air || _battle.GetProvinceTroops(provinceId) is not { } troops
            ? []
            : [.. troops.Units(branch).Where(unit => !unit.IsArtillery())];

    private sealed class AttackDefendersMovieClip(
        int victimProvinceId, int aggressorProvinceId, TroopsUnitType animationUnitType, int animationUnitLevel,
        IBattleCommandsAnimator commandsAnimator)
        : InstantMovieClip(aggressorProvinceId >= 0 ? [aggressorProvinceId, victimProvinceId] : [victimProvinceId])
    {
        protected override void Show(bool withAnimations)
        {
            if (withAnimations)
                commandsAnimator.ShowDefendersAnimations(victimProvinceId, aggressorProvinceId, animationUnitType, animationUnitLevel);
        }
    }
}
