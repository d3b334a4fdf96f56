using MapRoom.Hud;

namespace MapRoom.Ai;

/// <summary>An invisible sheet over the whole screen that keeps clicks from the battle.</summary>
public sealed class AiMoveLockInputItem : BattleHudItem
{
    public override void ActivateFor(PlayerControllerType activePlayerController) =>
        SetActive(activePlayerController == PlayerControllerType.Ai);
}
