namespace MapRoom.Hud;

/// <summary>Base of every control in the HUD.</summary>
public abstract class BattleHudItem : View
{
    /// <summary>Shows, hides, enables or disables itself for the kind of player whose turn it is.</summary>
    public abstract void ActivateFor(PlayerControllerType activePlayerController);

    public virtual void ProcessBackButtonPressedEvent()
    {
    }
}
