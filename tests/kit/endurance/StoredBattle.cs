/*
 * Carries a battle from one store to another, together with the profile it was played with. In
 * reads both through the game's own profile and storage classes, and ToStore writes them back
 * through the same classes into a fresh store from which a game can start. The arrays are compared
 * by reference in record equality, so compare contents by chunk.
 */
namespace MapRoom.Tests.Kit;

/// <summary>A battle as a store held it, without its fingerprint.</summary>
/// <param name="Profile">It says which scenarios are unlocked.</param>
public sealed record StoredBattle(string MapName, BattleStart Start, byte[] Progress, byte[] Profile)
{
    /// <summary>Null when no battle has been saved.</summary>
    public static StoredBattle? In(Store store)
    {
        var profile = new UserProfile(new LocalDisk(store));
        var storage = new BattleProgressStorage(store, profile);
        var start = new BattleStart(
            storage.startedBattleScenarioId, storage.startedBattleUserCountryId, storage.startedBattleTask, storage.startBonusIndex);
        return storage.GetProgress() is { } progress ? new(storage.startedBattleMapName, start, progress, profile.ToBinary()) : null;
    }

    /// <summary>
    /// Unpacks the whole progress on each call. The id must exist, as there is no fallback for a
    /// missing chunk.
    /// </summary>
    public byte[] GetChunk(string id) => BattleProgressBlob.Read(Progress).Find(chunk => chunk.Id == id).State;

    public Store ToStore()
    {
        var store = new Store();
        store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        var profile = new UserProfile(new LocalDisk(store));
        profile.InitializeFrom(Profile);
        var storage = new BattleProgressStorage(store, profile);
        storage.SaveBattleConfig(MapName, Start.scenarioId, Start.countryId, Start.missionIndex, Start.bonusIndex);
        storage.SetProgress(Progress);
        return store;
    }
}
