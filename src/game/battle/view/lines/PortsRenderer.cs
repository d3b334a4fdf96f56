namespace MapRoom.BattleView;

/// <summary>The sea routes between ports, open or closed to the player.</summary>
public sealed class PortsRenderer : BaseBehaviour, IMapViewChanger, IPortsRenderer
{
    public event MapViewChangedDelegate? OnMapViewChanged;

    public void FillSeaRoutes(IProvincesPropertiesConfig provincesConfig, PortsConfig portsConfig) => OnMapViewChanged?.Invoke(null!);

    public void ClearSeaRoutes() => throw new NotImplementedException();

    public void ShowUserAccessRightsToSeaRoute(int portA, int portB, bool canUseMoveAcrossRoute) => throw new NotImplementedException();
}
