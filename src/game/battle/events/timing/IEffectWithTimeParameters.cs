namespace MapRoom.Events;

public interface IEffectWithTimeParameters
{
    IEventEffect effect { get; }

    /// <summary>The effect's text with the turns that are left until it begins and ends.</summary>
    string GetEffectStringWithParameters();
}
