namespace MapRoom.Ai;

/// <summary>Tells which fleets keep an invasion away, so that they do not sail off and leave the way to London open.</summary>
public sealed class HomeWatch(ILockedSeaRoutesProvider lockedSeaRoutesProvider, IBattle battle, IAiBattleCommandsExecutor commandsExecutor)
{
    /// <summary>
    /// Whether an enemy could cross from there to an important province of the player if the sea were left, or to one that the user needs.
    /// </summary>
    public bool IsNeededAt(int seaId, IPlayer player)
    {
        var routes = lockedSeaRoutesProvider.GetRoutesLockedBy(seaId);
        for (var i = 0; i < routes.lockedRoutesTotal; i++)
            if (routes.GetLockedRouteAt(i) is var route
                && (IsInvasionRoute(route.portA, route.portB, player) || IsInvasionRoute(route.portB, route.portA, player)))
                return true;
        return false;
    }

    private bool IsInvasionRoute(int fromPort, int toPort, IPlayer player) =>
        battle.IsEnemyProvince(fromPort, player.country.id) && player.IsOwnerOf(toPort)
        && (battle.IsImportant(toPort) || commandsExecutor.IsWantedByUser(toPort));
}
