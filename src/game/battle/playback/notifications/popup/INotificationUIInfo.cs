namespace MapRoom.Playback;

/// <summary>One page of the news popup.</summary>
public interface INotificationUIInfo
{
    /// <summary>The localization term of the title.</summary>
    string headerId { get; }

    /// <summary>Already localized.</summary>
    string description { get; }

    /// <summary>Played when the popup opens with this page; empty for none.</summary>
    string soundName { get; }
}
