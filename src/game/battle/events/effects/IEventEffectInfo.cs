namespace MapRoom.Events;

/// <summary>What all kinds of effect are made from.</summary>
public interface IEventEffectInfo
{
    int index { get; }

    string effectType { get; }

    /// <summary>Translated, with the countries' names in it; the kind fills in its numbers.</summary>
    string description { get; }

    /// <summary>JSON whose keys depend on the kind.</summary>
    string parameters { get; }

    int delay { get; set; }

    int duration { get; set; }

    /// <summary>The countries that it acts on.</summary>
    IReadOnlyList<IPlayer> subject1 { get; }

    /// <summary>The event's other countries, if it has any.</summary>
    IReadOnlyList<IPlayer> subject2 { get; }

    IReadOnlyList<int> provinces { get; }

    void DoCustomSaveTo(BinaryWriter writer);

    void DoCustomRestoreFrom(BinaryReader reader);
}
