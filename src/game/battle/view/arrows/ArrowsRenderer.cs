using System.Numerics;
using MapRoom.Commands;

namespace MapRoom.BattleView;

public sealed class ArrowsRenderer(IProvincesRepository provincesRepository, Stage stage)
    : BaseObject, IArrowsRenderer, IMapViewCameraModeChangedListener
{
    private readonly List<CommandArrow> _activeArrows = [];

    public IReadOnlyList<CommandArrow> activeArrows => _activeArrows;

    public CommandArrowMode arrowMode { get; private set; } = CommandArrowMode.Mode3D;

    /// <summary>Two commands between the same provinces share the mark of the first one.</summary>
    public void AddArrow(int sourceProvinceId, int destinationProvinceId, BattleCommandType commandType)
    {
        if (Find(sourceProvinceId, destinationProvinceId) != null)
            return;
        var destination = provincesRepository.GetProvinceBy(destinationProvinceId).center;
        var source = sourceProvinceId < 0 ? destination : provincesRepository.GetProvinceBy(sourceProvinceId).center;
        _activeArrows.Add(new CommandArrow(sourceProvinceId, destinationProvinceId, commandType, source, destination, stage.Time));
    }

    public void RemoveArrow(int sourceProvinceId, int destinationProvinceId)
    {
        if (Find(sourceProvinceId, destinationProvinceId) is { } arrow)
            _activeArrows.Remove(arrow);
    }

    /// <summary>The middle of the province whose landing has its mark at this pixel.</summary>
    public Vector3? FindLandingAt(Vector2 screenPosition)
    {
        if (arrowMode != CommandArrowMode.ModeInvisible)
            foreach (var arrow in _activeArrows)
                if (arrow.screenPlace?.Covers(screenPosition) == true)
                    return arrow.destinationCenter;
        return null;
    }

    public void InitializeForMapZoomLevel(MapViewCameraZoomLevel level, float distanceFromMap, float rotationAngle) =>
        arrowMode = level switch
        {
            MapViewCameraZoomLevel.X1View3D or MapViewCameraZoomLevel.X2View3D => CommandArrowMode.Mode3D,
            MapViewCameraZoomLevel.X3View2DLandscape => CommandArrowMode.Mode2D,
            _ => CommandArrowMode.ModeInvisible,
        };

    private CommandArrow? Find(int source, int destination)
    {
        foreach (var arrow in _activeArrows)
            if (arrow.Marks(source, destination))
                return arrow;
        return null;
    }
}
