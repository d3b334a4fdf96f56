/*
 * Shows whether the user may use the route between two ports.
 */
namespace MapRoom.BattleView;

public interface IPortsRenderer
{
    void ShowUserAccessRightsToSeaRoute(int portA, int portB, bool canUseMoveAcrossRoute);
}
