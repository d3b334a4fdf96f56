namespace MapRoom.BattleView;

/// <summary>The map itself: its pieces, camera, colours, lines and overlays.</summary>
public sealed class MapInstaller(WorldMap map) : BaseInstaller
{
    public override void Install(ServiceContainer container) => _ = map;
}
