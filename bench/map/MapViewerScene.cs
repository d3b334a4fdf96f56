using System.Numerics;

namespace MapRoom.Bench;

/// <summary>What the viewer shows: a place, a level, and some commands around it.</summary>
public sealed class MapViewerScene(ViewedBattle battle, MapViewerOptions options)
{
    public Engine.Graphics.Camera Camera { get; } = battle.Get<Engine.Graphics.Camera>();

    /// <summary>Jumps to the middle of a level, as if somebody had zoomed there.</summary>
    public void Show(int level)
    {
        var settings = battle.Get<IMapZoomLevelsConfig>().GetZoomSettings((MapViewCameraZoomLevel)(level - 1));
        Camera.FieldOfView = (settings.minFieldOfView + settings.maxFieldOfView) / 2;
        Camera.Pitch = (settings.minRotationAngle + settings.maxRotationAngle) / 2;
        foreach (var listener in battle.Get<IReadOnlyList<IMapViewCameraModeChangedListener>>())
            listener.InitializeForMapZoomLevel(settings.zoomLevel, Camera.FieldOfView, Camera.Pitch);
        CenterAt(battle.Get<IBattle>().GetProvinceBy(options.Province).center);
    }

    public void Move(float east, float north) => Camera.Position += new Vector3(east, 0, north);

    /// <summary>Selects the province and orders one command of each kind in its neighbourhood.</summary>
    public void AddCommands()
    {
        var arrows = battle.Get<IArrowsRenderer>();
        arrows.AddArrow(120, 105, BattleCommandType.Attack);
        arrows.AddArrow(122, 120, BattleCommandType.Relocate);
        arrows.AddArrow(100, 105, BattleCommandType.Support);
        arrows.AddArrow(122, 116, BattleCommandType.Blow);
        battle.Get<ISelectedProvince>().SwitchTo(options.Province);
        if (options.ShowsFight)
            battle.Get<IBattleWorldView>().ShowAttack(120, 105, TroopsUnitType.Tanks, 1, null);
    }

    private void CenterAt(Vector3 place)
    {
        var sight = Camera.DirectionThrough(0.5f, 0.5f);
        Camera.Position = place with { Y = Camera.Position.Y } + sight with { Y = 0 } * (Camera.Position.Y / sight.Y);
    }
}
