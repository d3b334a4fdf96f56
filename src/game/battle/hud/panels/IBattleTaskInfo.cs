namespace MapRoom.Hud;

/// <summary>What the victory goal still needs.</summary>
public interface IBattleTaskInfo
{
    /// <summary>Null when the counter has no icon.</summary>
    Sprite? taskIcon { get; }

    string taskCounter { get; }

    /// <summary>The localization term of the counter's caption.</summary>
    string captionId { get; }

    string messageHintId { get; }
}
