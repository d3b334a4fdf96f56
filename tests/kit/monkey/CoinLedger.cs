/*
 * Audits the player's coins between two calls of Check, which compares the profile with the last
 * accepted state and then makes the current state the new baseline. NotePrice listens to the
 * battle storage and leaves the price of a newly begun mission for the next Check. TopUp belongs
 * after Check, because it also replaces the baseline and could hide a change not yet checked. The
 * services come from one game, so each started game needs its own ledger.
 */
using System.Text.Json;

namespace MapRoom.Tests.Kit;

/// <summary>
/// Coins come and go only for a reason: a battle's exact price, a victory's exact reward, or another change of the profile.
/// </summary>
public sealed class CoinLedger
{
    private const int MinInfluence = 1000;
    /// <summary>
    /// A change in these entries alone does not count as a change of belongings, and so does not
    /// excuse a change of coins.
    /// </summary>
    private static readonly string[] NoPurchases = ["IPA", "CA", "GA", "STORAGE_CHANGED_DATE"];

    private readonly TestedGame _game;
    private readonly IProfile _profile;
    private readonly IBattleProgressStorage _storage;
    private (int Influence, int Credits, int Gold) _coins;
    private string _belongings;
    private int? _price;

    public CoinLedger(TestedGame game)
    {
        _game = game;
        _profile = game.Get<IProfile>();
        _storage = game.Get<IBattleProgressStorage>();
        _storage.OnBattleProgressUpdated += NotePrice;
        _coins = ReadCoins();
        _belongings = ReadBelongings();
    }

    public void Check()
    {
        var coins = ReadCoins();
        var belongings = ReadBelongings();
        Assert.True(coins is { Influence: >= 0, Credits: >= 0, Gold: >= 0 }, $"The player is in debt: {coins}");
        // The cases go from strict to loose. After a price of 300, 1000 influence must be 700,
        // with credits and gold untouched. A gain while a victory reward is present must equal
        // that reward. Otherwise coins may differ only if the belongings do too.
        if (_price is { } price)
            Assert.Equal(_coins with { Influence = _coins.Influence - price }, coins);
        else if (coins.Influence > _coins.Influence && _game.Get<IReadOnlyList<IVictoryRewardSaver>>() is [var victory])
            Assert.Equal(victory.ipReward, coins.Influence - _coins.Influence);
        else if (belongings == _belongings)
            Assert.Equal(_coins, coins);
        if (_game.TopWindow == nameof(MainMenuWidget)) // nothing stays reserved for a mission that was not begun
            Assert.Equal(coins.Influence, _game.Get<IMetaResourcesProvider>().influencePointsTotal);
        _coins = coins;
        _belongings = belongings;
        _price = null;
    }

    /// <summary>A player who buys at random would soon be too poor for any mission.</summary>
    public void TopUp()
    {
        if (_coins.Influence >= MinInfluence)
            return;
        _profile.influencePointsTotal += MinInfluence;
        _coins = ReadCoins();
    }

    private void NotePrice()
    {
        // Stored progress means that the battle is already under way, so only an update before the
        // first progress is taken as a purchase.
        if (_storage.GetProgress() != null || _game.Get<IReadOnlyList<IStartBonusesRepository>>() is not [var bonuses])
            return;
        var scenario = _storage.startedBattleScenarioId;
        var mission = _game.Get<IMissionsRepository>()
            .GetMissionInfo(scenario, _storage.startedBattleUserCountryId, _storage.startedBattleTask);
        // The highest page index is included, hence the added one: an index of 2 gives pages 0, 1
        // and 2. If no bonus has the stored index, the mission's price stands alone.
        var bonus = Enumerable.Range(0, bonuses.GetMaxAvailableBonusesGroupIndex(scenario, _profile.userLevel) + 1)
            .SelectMany(page => bonuses.GetStartBonusesAt(scenario, page)).FirstOrDefault(found => found.index == _storage.startBonusIndex);
        _price = mission.price + (bonus?.price ?? 0);
    }

    private (int Influence, int Credits, int Gold) ReadCoins() =>
        (_profile.influencePointsTotal, _profile.creditsTotal, _profile.goldTotal);

    private string ReadBelongings() => string.Join(';', JsonSerializer
        .Deserialize<Dictionary<string, string>>(_game.Store.Get("collection_profile", "{}"))!.Where(pair =>
            !NoPurchases.Contains(pair.Key)));
}
