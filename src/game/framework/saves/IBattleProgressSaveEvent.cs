namespace MapRoom.Framework;

public delegate void BattleProgressSaveEventRaisedDelegate();

/// <summary>Tells that something happened that should be saved.</summary>
public interface IBattleProgressSaveEvent
{
    event BattleProgressSaveEventRaisedDelegate OnRaised;
}
