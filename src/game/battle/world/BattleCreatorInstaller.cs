namespace MapRoom.World;

public sealed class BattleCreatorInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container) => container.BindInterfaces<BattleWorldCreator>(eager: true);
}
