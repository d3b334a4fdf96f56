using System.Diagnostics;
using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>The full game, headless and timed, with the AI playing all sides.</summary>
internal sealed class MeasuredWar : IDisposable
{
    private readonly ComputerWar _war;
    private readonly FrameClock _frames;
    private readonly string _folder = Folders.NewTemporary();
    private bool _isUsersTurn = true;

    public MeasuredWar(string scenario, int country, int seed)
    {
        _war = new ComputerWar(seed, scenario, country);
        _frames = new Node(_war.Get<Stage>().Root, "clock").Add<FrameClock>();
        _war.Battle.OnCurrentPlayerChanged += WatchOthers;
    }

    /// <summary>False once the user's country is destroyed.</summary>
    public bool GoesOn => !_war.Battle.userPlayer.isDestroyed;

    public Turn PlayRound()
    {
        var number = _war.Battle.turnNumber;
        if (!GoesOn) // the replay would pile up behind the window that tells of the defeat
            throw new InvalidOperationException(
                $"The country that the player leads was destroyed before turn {number}. Measure another country or seed");
        var conquests = _war.ConquestsTotal;
        var start = Stopwatch.GetTimestamp();
        var work = ThreadClock.Now;
        _war.PlayRound();
        var elapsed = Stopwatch.GetElapsedTime(start);
        var worked = ThreadClock.Now - work;
        var longestFrame = _frames.Longest;
        _war.SkipReplay();
        var (save, savedBytes) = Save();
        return new Turn(number, elapsed.TotalMilliseconds, worked.TotalMilliseconds, longestFrame.TotalMilliseconds,
            save.TotalMilliseconds, savedBytes,
            CountFronts(), _war.ConquestsTotal - conquests, _war.Battle.userPlayer.provincesTotal, CountUnits(),
            GC.GetTotalMemory(forceFullCollection: true) / 1e6);
    }

    public void Dispose()
    {
        _war.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>The user's computer moves at once; only the others move frame by frame, as in the game.</summary>
    private void WatchOthers()
    {
        if (_isUsersTurn)
            _frames.Reset();
        _isUsersTurn = _war.Battle.currentPlayer == _war.Battle.userPlayer;
    }

    private (TimeSpan Work, int Bytes) Save()
    {
        var start = ThreadClock.Now;
        _war.Get<IBattleProgressFile>().SaveBattleChunks();
        ((ILateUpdatable)_war.Get<IBattleProgressFile>()).LateUpdate(0);
        return (ThreadClock.Now - start, MeasureFile(_war.Get<IBattleProgressStorage>().GetProgress()!));
    }

    private int MeasureFile(byte[] battle)
    {
        var path = Path.Combine(_folder, "battle.store");
        var store = new Store(new StoreFile(path));
        store.Set("battle", battle);
        store.Close();
        return (int)new FileInfo(path).Length;
    }

    private int CountFronts()
    {
        var provinces = _war.Get<IProvincesRepository>();
        var total = 0;
        for (var i = 0; i < provinces.provincesTotal; i++)
        {
            var province = provinces.GetProvinceAt(i).id;
            total += _war.Battle.GetProvinceNeighbours(province).Count(link => link.provinceId > province
                && _war.Battle.AreInEnemiesRelations(_war.Battle.GetProvinceOwnerId(province),
                    _war.Battle.GetProvinceOwnerId(link.provinceId)));
        }
        return total;
    }

    private int CountUnits()
    {
        var total = 0;
        for (var i = 0; i < _war.Players.playersTotalWithGuerrilla; i++)
        {
            var army = _war.Players.GetPlayerAt(i).army;
            total += army.troopsProvinces.Sum(province =>
                TroopsBranches.All.Sum(branch => army.GetTroopsAt(province)!.GetUnitsTotal(branch)));
        }
        return total;
    }
}
