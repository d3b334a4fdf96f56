namespace MapRoom.Hud;

/// <summary>What the user does on the battle's map.</summary>
public sealed class InputInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
