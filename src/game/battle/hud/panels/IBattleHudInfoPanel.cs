namespace MapRoom.Hud;

public delegate void FlagClickedDelegate();

/// <summary>Flag, date, resources, readiness and goal. The flag follows the battle, the numbers follow the replay.</summary>
public interface IBattleHudInfoPanel
{
    event FlagClickedDelegate OnFlagClicked;

    /// <summary>Reads all numbers now. Calling the result shows them.</summary>
    HudCounterMovieClipFinished TakeSnapshot();
}
