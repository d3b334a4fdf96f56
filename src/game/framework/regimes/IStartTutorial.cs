namespace MapRoom.Framework;

/// <summary>The scripted first battle that teaches the controls.</summary>
public interface IStartTutorial
{
    bool completed { get; }

    /// <summary>Makes the tutorial's battle the one to start.</summary>
    void ConfigureBattleRegime();
}
