/*
 * Turns the relocations of each performed command into events about occupied land, skipping oceans
 * and moves that occupied nothing. Each occupation raises at most one event, and a plain province
 * that passes between two other countries raises none.
 */
using MapRoom.Commands;

namespace MapRoom.Playback;

public sealed class ProvinceOccupiedEvent : BaseObject, IProvinceOccupiedEvent
{
    private readonly IBattle _battle;

    public ProvinceOccupiedEvent(IBattleCommandsQueue commandsQueue, IBattle battle)
    {
        _battle = battle;
        commandsQueue.OnCommandPerformed += ReportMoves;
    }

    public event CapitalCapturedDelegate? OnCapitalCaptured;
    public event UserLostProvinceDelegate? OnUserLostProvince;
    public event UserCapturedProvinceDelegate? OnUserCapturedProvince;

    private void ReportMoves(IBattleCommandsExecutionResult result)
    {
        foreach (var move in result.GetAllRelocations())
            if (move.toProvinceOccupied && _battle.GetProvinceBy(move.toProvinceId) is { isOcean: false } province)
                Report(province, move.occupiedProvinceOwnerId);
    }

    private void Report(IProvince province, int oldOwnerId)
    {
        // The new owner is read from the battle and the old one from the move, so ownership must
        // already have changed when OnCommandPerformed fires.
        var newOwnerId = _battle.GetProvinceOwnerId(province.id);
        var isCapital = province.isCapital && province.initialOwnerCountryId == oldOwnerId;
        // The user's loss is tested first, then his gain; the capital event is reached only when
        // neither applies.
        if (_battle.IsUserCountry(oldOwnerId))
            OnUserLostProvince?.Invoke(newOwnerId, province.id, isCapital);
        else if (_battle.IsUserCountry(newOwnerId))
            OnUserCapturedProvince?.Invoke(oldOwnerId, province.id, isCapital);
        else if (isCapital)
            OnCapitalCaptured?.Invoke(oldOwnerId, newOwnerId);
    }
}
