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
        Camera.Pitch = settings.GetPitch((settings.minRotationAngle + settings.maxRotationAngle) / 2);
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
            ShowFight(battle.Get<IBattleWorldView>());
    }

    /// <summary>An attack with its defence, and an air strike that two patrols meet.</summary>
    private static void ShowFight(IBattleWorldView troops)
    {
        troops.ShowAttack(120, 105, TroopsUnitType.Tanks, unitLevel: 1, helperTroops: null);
        troops.ShowDefense(105, 120, TroopsUnitType.Infantry, unitLevel: 1);
        troops.ShowAttack(122, 105, TroopsUnitType.Bomber, unitLevel: 1,
            [.. Enumerable.Repeat((TroopsUnitType.Bomber, 1), 4), .. Enumerable.Repeat((TroopsUnitType.Fighter, 1), 2)]);
        troops.ShowPatrolAnimation(116, 105, unitsTotal: 3, unitsLevel: 1);
        troops.ShowPatrolAnimation(100, 120, unitsTotal: 3, unitsLevel: 1);
    }

    private void CenterAt(Vector3 place)
    {
        var sight = Camera.DirectionThrough(0.5f, 0.5f);
        Camera.Position = place with { Y = Camera.Position.Y } + sight with { Y = 0 } * (Camera.Position.Y / sight.Y);
    }
}
