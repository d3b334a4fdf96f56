using MapRoom.Commands;
using MapRoom.Hud;

namespace MapRoom.BattleView;

public sealed class ProvinceTroopsInfoProvider : BaseObject, IProvinceTroopsInfoProvider
{
    private readonly IPlayersRepository _players;
    private readonly IProvinceInfoAccessProvider _provinceInfoAccessProvider;
    private readonly ISelectedProvince _selectedProvince;
    private readonly IBattleCommandsQueue _commandsQueue;

    public ProvinceTroopsInfoProvider(IPlayersRepository players, IProvinceInfoAccessProvider provinceInfoAccessProvider,
        ISelectedProvince selectedProvince, IBattleCommandsQueue commandsQueue)
    {
        _players = players;
        _provinceInfoAccessProvider = provinceInfoAccessProvider;
        _selectedProvince = selectedProvince;
        _commandsQueue = commandsQueue;
        selectedProvince.OnStateChanged += () => UpdateProvinceTroopsInfo(selectedProvince.id);
        selectedProvince.OnSelectionCancelled += UpdateDeselectedProvince;
        commandsQueue.OnCommandCancelled += CommandCancelled;
    }

    public event ProvinceTroopsInfoChangedDelegate? OnProvinceTroopsInfoChanged;

    /// <summary>Guerrillas can rise in another player's province; the owner's troops stand for it then.</summary>
    public IReadOnlyDictionary<int, IProvinceTroopsInfo> GetProvincesTroopsInfo()
    {
        var all = new Dictionary<int, IProvinceTroopsInfo>();
        for (var i = 0; i < _players.playersTotalWithGuerrilla; i++)
        {
            var player = _players.GetPlayerAt(i);
            foreach (var provinceId in player.army.troopsProvinces)
                if (!all.ContainsKey(provinceId) || player.IsOwnerOf(provinceId))
                    all[provinceId] = GetTroopsInfo(provinceId, player);
        }
        return all;
    }

    public IProvinceTroopsInfo GetTroopsInfoAt(int provinceId) =>
        FindOwner(provinceId) is { } owner ? GetTroopsInfo(provinceId, owner) : ProvinceTroopsInfo.emptyProvinceTroopsInfo;

    public void UpdateDeselectedProvince(int provinceId) => UpdateProvinceTroopsInfo(provinceId);

    /// <summary>The selected province is refreshed through its own event.</summary>
    private void CommandCancelled(IBattleCommand command)
    {
        if (command.sourceProvinceId != _selectedProvince.id)
            UpdateProvinceTroopsInfo(command.sourceProvinceId);
    }

    private void UpdateProvinceTroopsInfo(int provinceId)
    {
        if (FindOwner(provinceId) is { } owner)
            OnProvinceTroopsInfoChanged?.Invoke(provinceId, GetTroopsInfo(provinceId, owner), IsPartOfPendingCommand(provinceId));
    }

    private bool IsPartOfPendingCommand(int provinceId)
    {
        if (_commandsQueue.GetCommandFrom(provinceId) != null)
            return true;
        for (var i = 0; i < _commandsQueue.commandsTotal; i++)
            if (_commandsQueue.GetCommandAt(i) is { type: BattleCommandType.Attack } attack && attack.destinationProvinceId == provinceId)
                return true;
        return false;
    }

    private IPlayer? FindOwner(int provinceId)
    {
        for (var i = 0; i < _players.playersTotalWithGuerrilla; i++)
            if (_players.GetPlayerAt(i).IsOwnerOf(provinceId))
                return _players.GetPlayerAt(i);
        return null;
    }

    private IProvinceTroopsInfo GetTroopsInfo(int provinceId, IPlayer player)
    {
        if (player.army.GetTroopsAt(provinceId) is not { } troops)
            return ProvinceTroopsInfo.emptyProvinceTroopsInfo;
        return new ProvinceTroopsInfo(
            player.army.set,
            player.country.GetFlag(CountryFlag.Ordinary),
            troops,
            provinceId == _selectedProvince.id ? _selectedProvince.activeTroopsBranch : troops.mainBranch,
            showLockedUnits: player == _players.userPlayer,
            showUnitsAbsoluteAmount: _provinceInfoAccessProvider.UserCanWatchTroopsDetailsAt(provinceId));
    }
}
