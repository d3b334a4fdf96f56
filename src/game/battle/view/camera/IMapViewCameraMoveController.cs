namespace MapRoom.BattleView;

public delegate void MapCameraMoveToFinishedDelegate();

/// <summary>One smooth move of the camera.</summary>
public interface IMapViewCameraMoveController
{
    /// <summary>Never called when the move is interrupted or has ended before.</summary>
    void InvokeWhenDestinationPositionAchieved(MapCameraMoveToFinishedDelegate completedCallback);

    void InterruptMove();
}
