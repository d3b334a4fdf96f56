namespace MapRoom.BattleView;

/// <summary>What moves and changes on the map: troops, province elements and country names.</summary>
public sealed class ViewInstaller(WorldMap map) : BaseInstaller
{
    public override void Install(ServiceContainer container) => _ = map;
}
