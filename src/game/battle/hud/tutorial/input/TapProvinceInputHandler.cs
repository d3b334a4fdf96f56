using System.Text.Json.Serialization;
using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Hud;

public sealed class TapProvinceInputHandler(
    IGuiEngine guiEngine,
    IUserCommandsHandler userCommandsHandler,
    IUserTroopsMover troopsMover,
    IArrowsRenderer arrowsRenderer,
    IBattleCommandsQueue battleCommandsQueue,
    IBattle battle) : BaseTutorialInputHandler(guiEngine, userCommandsHandler, troopsMover)
{
    public override bool CanHandleStepInput(ITutorialStep step) => step.inputHandlerTarget == TutorialInputTarget.Province;

    public override void HideAdditionalHints(ITutorialStep step)
    {
        foreach (var move in FindHintedMoves(step))
            arrowsRenderer.RemoveArrow(move.from, move.to);
    }

    protected override IUserCommandsFilter GetMapInputFilter(ITutorialStep step) => new UserMapInputFilter(SettingsOf(step).provincesToTap);

    protected override IReadOnlyList<(int, int)>? GetAllowedTroopsCommandsDirections(ITutorialStep step) =>
        SettingsOf(step).possibleMoves?.Select(move => (move.from, move.to)).ToArray();

    protected override void ShowAdditionalHints(ITutorialStep step)
    {
        foreach (var move in FindHintedMoves(step))
        {
            var isAttack = battle.AreInEnemiesRelations(battle.GetProvinceOwnerId(move.from), battle.GetProvinceOwnerId(move.to));
            arrowsRenderer.AddArrow(move.from, move.to, isAttack ? BattleCommandType.Attack : BattleCommandType.Relocate);
        }
    }

    /// <summary>The arrow of a province that has its order already is no hint.</summary>
    private IEnumerable<Move> FindHintedMoves(ITutorialStep step) =>
        (SettingsOf(step).possibleMoves ?? []).Where(move => move.showHint && battleCommandsQueue.GetCommandFrom(move.from) == null);

    private static Settings SettingsOf(ITutorialStep step) => TutorialScript.Parse<Settings>(step.inputHandlerSettings);

    /// <param name="provincesToTap">The provinces that may be clicked.</param>
    /// <param name="possibleMoves">The only moves allowed; null allows all.</param>
    public sealed record Settings(
        [property: JsonPropertyName("provinces_to_tap")] int[] provincesToTap,
        [property: JsonPropertyName("possible_moves")] Move[]? possibleMoves = null);

    public sealed record Move(int from, int to, [property: JsonPropertyName("show_hint")] bool showHint);
}
