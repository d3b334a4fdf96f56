namespace MapRoom.Missions;

/// <summary>The window that tells what the mission asks for.</summary>
public interface IBattleGoals
{
    event SoundPlayDelegate OnOpenWidgetSoundPlay;

    void Show();
}
