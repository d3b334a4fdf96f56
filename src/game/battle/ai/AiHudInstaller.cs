namespace MapRoom.Ai;

/// <summary>What the screen shows while computer players move.</summary>
public sealed class AiHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container) => container.BindInterfaces<AiMoveLockInput>(andSelf: true, eager: true);
}
