using MapRoom.Hud;

namespace MapRoom.Ai;

/// <summary>A transparent full-screen overlay that blocks clicks.</summary>
public sealed class AiMoveLockInputItem : BattleHudItem
{
    public override void ActivateFor(PlayerControllerType activePlayerController) =>
        SetActive(activePlayerController == PlayerControllerType.Ai);
}
