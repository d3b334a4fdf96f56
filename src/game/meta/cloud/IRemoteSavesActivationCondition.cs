namespace MapRoom.Meta;

/// <summary>An occasion to offer the cloud save.</summary>
public interface IRemoteSavesActivationCondition
{
    bool satisfied { get; }

    /// <summary>The offer was answered: the condition waits for its next occasion.</summary>
    void SaveSatisfiedTime();
}
