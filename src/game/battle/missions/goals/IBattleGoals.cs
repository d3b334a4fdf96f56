namespace MapRoom.Missions;

public delegate void SpecialTaskAddedBattleGoalsDelegate();

public delegate void SpecialTaskRemovedFromBattleGoalsDelegate();

/// <summary>The window that tells what the mission asks for.</summary>
public interface IBattleGoals
{
    event SoundPlayDelegate OnOpenWidgetSoundPlay;

    event SpecialTaskAddedBattleGoalsDelegate OnSpecialTaskAdded;

    event SpecialTaskRemovedFromBattleGoalsDelegate OnSpecialTaskRemoved;

    bool hasActiveSpecialTask { get; }

    void Show();
}
