namespace MapRoom.Hud;

/// <summary>The controls over the battle's map and their windows.</summary>
public sealed class BattleHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
