namespace MapRoom.Profile;

public sealed class ProfileConflictResolver(IGuiWidgetLoader widgetLoader, IGuiEngine guiEngine) : BaseObject, IProfileConflictResolver
{
    private const string Address = "prefabs/ui/widget/profiles_conflict_resolver";
    private const string LocalQuestion = "remote_saves/ID_CONFIRM_LOCAL_PROFILE_SELECTION";
    private const string RemoteQuestion = "remote_saves/ID_CONFIRM_REMOTE_PROFILE_SELECTION";

    public void Show(IProfile localProfile, IProfile remoteProfile, ProfileConflictResolvedDelegate resolvedCallback) =>
        widgetLoader.LoadWidget<IProfileConflictResolverView>(Address, lockUserInput: true, view =>
        {
            view.OnProfileSelected += useLocal => Confirm(view, useLocal, resolvedCallback);
            view.Show(ConflictedProfileInfo.Of(localProfile), ConflictedProfileInfo.Of(remoteProfile));
        });

    private void Confirm(IProfileConflictResolverView view, bool useLocal, ProfileConflictResolvedDelegate resolvedCallback) =>
        guiEngine.ShowQuestionDialog(useLocal ? LocalQuestion : RemoteQuestion, localizeQuestion: true, accepted =>
        {
            if (!accepted)
                return;
            view.Destroy();
            resolvedCallback(useLocal);
        });
}
