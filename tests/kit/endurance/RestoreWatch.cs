namespace MapRoom.Tests.Kit;

/// <summary>
/// Takes a starting game's battle state as the loading screen goes. After the frame it would be too late: the first clips, which show a
/// task or fight an uprising, start in it.
/// </summary>
public sealed class RestoreWatch
{
    private byte[]? _restored;

    public RestoreWatch(TestedGame game) => game.Get<IGuiEngine>().OnTopMostWidgetChanged += () => _restored ??= ReadState(game);

    public void AssertSameAs(StoredBattle stored)
    {
        Assert.NotNull(_restored);
        foreach (var (id, after) in BattleProgressBlob.Read(_restored))
        {
            var before = stored.GetChunk(id);
            if (!before.AsSpan().SequenceEqual(after))
                Assert.Fail($"{stored.Start}: '{id}' was {Convert.ToHexString(before)}, restored as {Convert.ToHexString(after)}");
        }
    }

    private static byte[]? ReadState(TestedGame game) =>
        game.TopWindow == null && game.Get<IReadOnlyList<IBattleProgressChunk>>() is [_, ..] chunks
            ? BattleProgressBlob.Write(chunks)
            : null;
}
