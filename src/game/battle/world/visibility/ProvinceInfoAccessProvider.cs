namespace MapRoom.World;

public sealed class ProvinceInfoAccessProvider : BaseObject, IProvinceInfoAccessProvider
{
    private readonly IPlayer _userPlayer;
    private readonly IProvinceInfoAccessCountryRelationsValidator _relationsValidator;
    private readonly IBattle _battle;
    private readonly HashSet<int> _provincesLostInThisTurn = [];

    public ProvinceInfoAccessProvider(
        IPlayer userPlayer, IProvinceInfoAccessCountryRelationsValidator relationsValidator, IBattle battle)
    {
        (_userPlayer, _relationsValidator, _battle) = (userPlayer, relationsValidator, battle);
        battle.OnProvinceOwnerChanged += RememberLoss;
        battle.OnCurrentPlayerChanged += _provincesLostInThisTurn.Clear;
    }

    public bool UserCanWatchTroopsDetailsAt(int provinceId)
    {
        if (IsFriendly(provinceId))
            return true;
        foreach (var neighbour in _battle.GetProvinceNeighbours(provinceId))
            if (IsFriendly(neighbour.provinceId))
                return true;
        return false;
    }

    public bool UserCanWatchBattleCommandResults(IReadOnlyList<int>? provincesIds)
    {
        if (provincesIds is null or { Count: 0 } || _battle.currentPlayer == _userPlayer)
            return true;
        foreach (var provinceId in provincesIds)
            if (IsOrWasUsers(provinceId) || _userPlayer.IsNeighbourOf(_battle.GetProvinceBy(provinceId)))
                return true;
        return false;
    }

    /// <summary>A fight is queued for the replay when the province may have changed hands already.</summary>
    private bool IsOrWasUsers(int provinceId) => _userPlayer.IsOwnerOf(provinceId) || _provincesLostInThisTurn.Contains(provinceId);

    private void RememberLoss(int oldOwnerId, int newOwnerId, int provinceId)
    {
        if (oldOwnerId == _userPlayer.country.id)
            _provincesLostInThisTurn.Add(provinceId);
    }

    private bool IsFriendly(int provinceId)
    {
        var ownerId = _battle.GetProvinceOwnerId(provinceId);
        return ownerId == _userPlayer.country.id || _relationsValidator.CanAccessEachOtherTroopsInfo(_userPlayer.country.id, ownerId);
    }
}
