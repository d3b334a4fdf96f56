namespace MapRoom.Economy;

/// <summary>The research window and its button in the HUD.</summary>
public interface IBattleScience
{
    event SoundPlayDelegate OnHudButtonClickSoundPlay;

    event SoundPlayDelegate OnClickSoundPlay;

    event SoundPlayDelegate OnOpenWidgetSoundPlay;

    event SoundPlayDelegate OnStartResearch;
}
