namespace MapRoom.Saves;

public sealed class SavesInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
