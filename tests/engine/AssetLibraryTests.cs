using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Engine;

public sealed class AssetLibraryTests
{
    private sealed record Settings(int value);

    private readonly AssetLibrary _library;
    private readonly AssetsContainer _assets;
    private readonly string _folder = Folders.NewTemporary();

    public AssetLibraryTests()
    {
        File.WriteAllText(Path.Combine(_folder, "one.json"), """{"value": 1}""");
        File.WriteAllText(Path.Combine(_folder, "broken.json"), """{"value": "x"}""");
        _library = new AssetLibrary([new JsonAssets(new ContentFolder(_folder))], blocksOnLoads: true);
        _assets = new AssetsContainer(_library);
    }

    [Fact]
    public void A_load_ends_after_the_call_that_started_it_and_then_calls_back()
    {
        var load = _assets.LoadAssetAsync<Settings>("one");
        Settings? loaded = null;
        load.OnLoaded += settings => loaded = settings;
        Assert.True(load.MoveNext());
        Assert.Null(load.obj);

        _library.Update(0);

        Assert.False(load.MoveNext());
        Assert.Equal(1, loaded?.value);
    }

    [Fact]
    public void Releasing_one_load_leaves_the_other_usable()
    {
        var first = _assets.LoadAssetAsync<Settings>("one");
        var second = _assets.LoadAssetAsync<Settings>("one");
        _library.Update(0);

        first.Release();
        first.Release();
        _library.ReleaseUnused();

        Assert.Equal(1, second.obj?.value);
    }

    [Theory]
    [InlineData("missing")]
    [InlineData("broken")]
    [InlineData("../outside")]
    public void What_cannot_be_read_completes_with_nothing_and_is_reported(string address)
    {
        string? failed = null;
        _library.Failed += at => failed = at;

        var load = _assets.LoadAssetAsync<Settings>(address);
        _library.Update(0);

        Assert.False(load.MoveNext());
        Assert.Null(load.obj);
        Assert.Equal(address, failed);
    }
}
