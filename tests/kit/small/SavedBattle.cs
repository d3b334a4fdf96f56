namespace MapRoom.Tests.Kit;

/// <summary>Lets a small battle save itself, and go on from what is stored.</summary>
public static class SavedBattle
{
    /// <summary>Give the same store to a later plan, and its battle goes on where this one was saved.</summary>
    public static SmallBattlePlan SavedIn(this SmallBattlePlan plan, Store store)
    {
        var storage = new BattleProgressStorage(store, new Stub<IProfile>().Object);
        if (!storage.hasProgress)
            storage.SaveBattleConfig("Small", plan.Config.selectedScenarioId, plan.Config.userCountryId, taskIndex: 0, bonusIndex: -1);
        plan.Layers |= BattleLayers.Progress;
        var game = new Stub<IGame>();
        plan.Installers.Add(new Bindings(container =>
        {
            container.BindInstance(game);
            container.BindInstance(game.Object);
            container.BindInstance<IBattleProgressStorage>(storage);
            container.BindInstance(new Stub<IProfile>().Object);
            container.BindInstance(new Stub<IUserMovesEventsProvider>().Object);
            container.BindSelf<BattleRegimeStartActionsChain>();
        }));
        return plan;
    }

    /// <summary>Everything that a save would hold at this moment, part by part.</summary>
    public static Dictionary<string, string> StateOf(this SmallBattle battle) => battle.Get<IReadOnlyList<IBattleProgressChunk>>()
        .ToDictionary(chunk => chunk.progressChunkId, chunk => Convert.ToHexString(chunk.GetInternalProgressChunkState()));

    /// <summary>A stored battle with other bytes in one part; null leaves the part out.</summary>
    public static byte[] ChangeChunk(byte[] battle, string id, Func<byte[], byte[]?> change) => SavedState.Write(writer =>
    {
        var chunks = BattleProgressBlob.Read(battle).Select(chunk => (chunk.Id, State: chunk.Id == id ? change(chunk.State) : chunk.State))
            .Where(chunk => chunk.State != null).ToArray();
        writer.Write(chunks.Length);
        foreach (var chunk in chunks)
        {
            writer.Write(chunk.Id);
            writer.WriteBlock(chunk.State!);
        }
    });
}
