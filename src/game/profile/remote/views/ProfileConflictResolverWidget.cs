namespace MapRoom.Profile;

public sealed class ProfileConflictResolverWidget : SingleUseWidget, IProfileConflictResolverView
{
    private ConflictedProfileCard local = null!, remote = null!;
    private Plate confirm = null!;

    public event Action<bool>? OnProfileSelected;

    /// <summary>The window only opens when the cloud is level with this computer or ahead, so the cloud is proposed.</summary>
    public void Show(ConflictedProfileInfo localProfile, ConflictedProfileInfo remoteProfile)
    {
        local.FillWith("ui/ID_PROFILE_LOCAL", localProfile);
        remote.FillWith("ui/ID_PROFILE_REMOTE", remoteProfile);
        Select(remote);
        Open();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        local.OnClick += Select;
        remote.OnClick += Select;
        confirm.Click += (_, _) => OnProfileSelected?.Invoke(local.isSelected);
    }

    private void Select(ConflictedProfileCard card) => new[] { local, remote }.SelectOnly(card);
}
