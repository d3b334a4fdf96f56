/*
 * Offers the choice between cloud and local saves while the cloud is available but not activated,
 * and a condition is satisfied. The request shows the selector, and Follow then carries out the
 * answer.
 */
using MapRoom.Profile;

namespace MapRoom.Meta;

public sealed class RemoteSavesActivator(
    ISaveTypeSelector savesTypeSelector, IRemoteSaves remoteSaves,
    IReadOnlyList<IRemoteSavesActivationCondition> remoteSavesActivationConditions) : BaseObject, IRemoteSavesActivator
{
    public bool shouldPerformActivationRequest => canBeActivated && satisfiedConditions.Any();

    private bool canBeActivated => remoteSaves is { available: true, activated: false };

    private IEnumerable<IRemoteSavesActivationCondition> satisfiedConditions =>
        remoteSavesActivationConditions.Where(condition => condition.satisfied);

    public void RequestRemoteSavesActivation(RemoteSavesActivationRequestCompletedDelegate completedCallback)
    {
        // The conditions are not checked again here. When no offer is possible the callback still
        // runs, so the caller can go on.
        if (canBeActivated)
            savesTypeSelector.Show(localOnly => Follow(localOnly, completedCallback));
        else
            completedCallback();
    }

    private void Follow(bool localOnly, RemoteSavesActivationRequestCompletedDelegate completedCallback)
    {
        // Recorded for either answer, so that choosing local saves also puts the offer off until a
        // condition's next occasion.
        foreach (var condition in satisfiedConditions)
            condition.SaveSatisfiedTime();
        if (localOnly)
            completedCallback();
        else
            remoteSaves.LoadSave(notifyWhenNoRemoteSave: false, resolveConflict: true, completedCallback.Invoke);
    }
}
