namespace MapRoom.Missions;

public delegate void VictoryWidgetShownDelegate();
public delegate void VictoryWidgetClosedDelegate();

/// <summary>The victory window, and the button that brings it back.</summary>
public interface IVictoryController
{
    event VictoryWidgetShownDelegate OnShown;

    bool isMissionFinished { get; }

    /// <summary>The callback comes when the player continues the battle.</summary>
    void Show(bool gameCanBeContinued, VictoryWidgetClosedDelegate? closedCallback);

    void ShowVictoryButton();
}
