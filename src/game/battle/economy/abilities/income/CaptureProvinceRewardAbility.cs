using MapRoom.Commands;

namespace MapRoom.Economy;

/// <summary>
/// Resources for each foreign land province, once. One that falls to the owner by a surrender brings nothing, also later.
/// </summary>
public sealed class CaptureProvinceRewardAbility : BaseObject
{
    private readonly IPlayer _player;
    private readonly IBattle _battle;
    private readonly ICaptureProvinceRewardAbilityProgress _progress;
    private readonly int _amount;

    public CaptureProvinceRewardAbility(IPassiveAbilityParameters ability, IBattle battle, ICaptureProvinceRewardAbilityProgress progress,
        ITransferProvincesHandler transfers, IBattleCommandsQueue commands)
    {
        _player = ability.player;
        _battle = battle;
        _progress = progress;
        _amount = ability.parameters.Get<int>("amount");
        transfers.OnProvinceTransfer += TryAddCapturedProvinces;
        commands.OnCommandPerformed += TryApplyReward;
    }

    private int countryId => _player.country.id;

    private void TryAddCapturedProvinces(int newOwnerId, int provinceId)
    {
        if (newOwnerId == countryId)
            TryRecord(provinceId);
    }

    private void TryApplyReward(IBattleCommandsExecutionResult result)
    {
        Reward(result.relocations);
        Reward(result.combat?.retreats);
        Reward(result.combat?.landingTroopsRetreat);
    }

    private void Reward(IReadOnlyList<TroopsRelocationResult>? moves)
    {
        foreach (var move in moves ?? [])
            if (move.toProvinceOccupied && IsConquest(move.toProvinceId) && TryRecord(move.toProvinceId))
                _player.availableResources += _amount;
    }

    private bool IsConquest(int provinceId) => !_battle.IsWaterProvince(provinceId)
        && _battle.GetProvinceOwnerId(provinceId) == countryId && _battle.GetProvinceInitialOwnerId(provinceId) != countryId;

    private bool TryRecord(int provinceId)
    {
        if (_progress.IsProvinceAlreadyCaptured(countryId, provinceId))
            return false;
        _progress.AddCapturedProvince(countryId, provinceId);
        return true;
    }
}
