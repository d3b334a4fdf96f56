/*
 * Loads the cloud save with conflict resolution as a start action of the menus, and passes
 * completed on as the callback. It counts as asynchronous only while the cloud is available and
 * synchronization is not completed.
 */
using MapRoom.Profile;

namespace MapRoom.Meta;

/// <summary>Takes up a merge with the cloud that was interrupted.</summary>
public sealed class ResolveProfilesConflictAction(IRemoteSaves remoteSaves) : ConditionalGameRegimeStartAction<MetaRegimeStartActionsChain>
{
    public override int priority => (int)MetaRegimeStartActionPriority.ProfilesConflict;

    public override bool asynchronous => remoteSaves is { available: true, synchronizationCompleted: false };

    protected override void DoPerform(Action completed) =>
        remoteSaves.LoadSave(notifyWhenNoRemoteSave: false, resolveConflict: true, completed.Invoke);
}
