namespace MapRoom.Framework;

/// <summary>Whether the map shows its scenery.</summary>
public interface IDecalsVisibilityStateProvider
{
    bool canSwitchDecalsVisibility { get; }
    void SwitchVisibilityState();
    bool areDecalsVisible { get; }
}
