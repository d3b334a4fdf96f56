namespace MapRoom.Events;

/// <summary>One change that an event brings.</summary>
public interface IEventEffect
{
    /// <summary>Its number within its option; saved battles know it by that.</summary>
    int index { get; }

    string effectType { get; }

    /// <summary>Turns until it takes hold.</summary>
    int delay { get; set; }

    /// <summary>Turns until it is taken back; 0 for never.</summary>
    int duration { get; set; }

    /// <summary>False when there is nothing for it to act on; its event does not come then.</summary>
    bool IsValid();

    /// <summary>Happens once and is done, whatever its duration says.</summary>
    bool isDisposable { get; }

    /// <summary>Called again for a running effect when its battle is restored.</summary>
    void Apply();

    void Revert();

    string GetEffectString();

    /// <summary>What it gives the user or takes from him; empty for effects that are no such amount.</summary>
    string GetPriceString();

    void DoCustomSaveTo(BinaryWriter writer);

    void DoCustomRestoreFrom(BinaryReader reader);
}
