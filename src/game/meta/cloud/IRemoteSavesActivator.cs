namespace MapRoom.Meta;

public delegate void RemoteSavesActivationRequestCompletedDelegate();

/// <summary>Offers the cloud save to a player who does without it.</summary>
public interface IRemoteSavesActivator
{
    bool shouldPerformActivationRequest { get; }

    void RequestRemoteSavesActivation(RemoteSavesActivationRequestCompletedDelegate completedCallback);
}
