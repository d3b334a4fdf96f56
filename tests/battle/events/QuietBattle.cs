using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>The real game in which no event and no special task comes unless the test asks for it.</summary>
internal static class QuietBattle
{
    private const float Never = -100;

    public static TestedGame Begin(Store store, BattleStart start, string language = "en")
    {
        store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        var game = new TestedGame(store, battle: start);
        game.WaitForBattle();
        game.Get<TextBook>().SetLanguage(language);
        game.SetChance("events", Never);
        game.SetChance("special_tasks", Never);
        return game;
    }

    /// <summary>Only while nothing has been drawn: the rest of the chunk is read again too.</summary>
    public static void SetChance(this TestedGame game, string chunkId, float chance)
    {
        var chunk = game.Chunk(chunkId);
        chunk.RestoreInternalProgressChunkStateFrom([.. BitConverter.GetBytes(chance),
            .. chunk.GetInternalProgressChunkState()[sizeof(float)..]]);
    }

    /// <summary>A turn-start action of the next turn brings it.</summary>
    public static void Schedule(this TestedGame game, string eventId) =>
        game.Chunk("repeat_events").RestoreInternalProgressChunkStateFrom(SavedState.Write(writer =>
        {
            writer.Write(1);
            writer.Write(eventId);
            writer.Write(TestEvents.User);
            writer.Write(0);
        }));

    /// <summary>Skips the replay and puts away other windows until this one is on top.</summary>
    public static void PlayBackUntil(this TestedGame game, string window)
    {
        game.Get<IPendingMovieClipsSequence>().SkipAnimations();
        game.WaitUntil(() => game.TopWindow == window || (game.PutAwayWindow() && game.TopWindow == window), $"{window} is on top",
            seconds: 120);
        game.Pass(0.3f);
        Assert.Empty(CutTexts.In(game.Get<GuiScreen>().Root));
    }

    private static IBattleProgressChunk Chunk(this TestedGame game, string id) =>
        game.Get<IReadOnlyList<IBattleProgressChunk>>().Single(chunk => chunk.progressChunkId == id);
}
