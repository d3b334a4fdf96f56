namespace MapRoom.World;

/// <summary>The core of a battle: filters, players, provinces, the battle itself.</summary>
public sealed class BattleInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
