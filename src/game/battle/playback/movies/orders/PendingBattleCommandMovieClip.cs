/*
 * Shows a queued command through the animator, choosing the pose by the command's type and the
 * figure by LeadingUnit. Both the clip's Show and the command's OnParticipantsChanged lead to
 * ShowAnimations, which reads the participants afresh each time. Whether to shoot is fixed at
 * construction and does not follow later changes.
 */
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Draws a queued command's arrow, and draws it anew whenever other units are chosen for the command.</summary>
internal sealed class PendingBattleCommandMovieClip : InstantMovieClip
{
    private readonly IBattleCommand _battleCommand;
    private readonly IBattleCommandsAnimator _commandsAnimator;
    private readonly bool _showShoot;

    public PendingBattleCommandMovieClip(IBattleCommand battleCommand, IBattleCommandsAnimator commandsAnimator, bool showShoot)
        : base(GetProvinces(battleCommand))
    {
        (_battleCommand, _commandsAnimator, _showShoot) = (battleCommand, commandsAnimator, showShoot);
        battleCommand.OnParticipantsChanged += _ => ShowAnimations();
    }

    protected override void Show(bool withAnimations)
    {
        if (withAnimations)
            ShowAnimations();
    }

    /// <summary>
    /// A negative source means that the command has no source province: source -1 and destination 7
    /// give [7], while source 0 is a real province and gives [0, 7].
    /// </summary>
    private static int[] GetProvinces(IBattleCommand command) => command.sourceProvinceId >= 0
        ? [command.sourceProvinceId, command.destinationProvinceId]
        : [command.destinationProvinceId];

    /// <summary>A command that was cancelled before its clip has nobody left to show.</summary>
    private void ShowAnimations()
    {
        // LeadingUnit needs at least one unit to choose from, so an empty command stops here.
        if (_battleCommand.participants.Count == 0)
            return;
        var (unitType, level) = LeadingUnit.Of(_battleCommand.participants);
        if (_battleCommand.type == BattleCommandType.Relocate)
            _commandsAnimator.ShowWaitForRelocationAnimation(_battleCommand.sourceProvinceId, _battleCommand.destinationProvinceId,
                unitType, level);
        else
            _commandsAnimator.ShowAttackAnimation(_battleCommand, unitType, level, _showShoot);
    }
}
