namespace MapRoom.Missions;

/// <summary>The portrait of the chief of staff.</summary>
public sealed class LeadersInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container) => container.BindInterfaces<UserLeaderPortrait>();
}
