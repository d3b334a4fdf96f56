using System.Security.Cryptography;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Engine;

public sealed class StoreTests
{
    private readonly string _path = Path.Combine(Folders.NewTemporary(), "progress.store");

    [Fact]
    public void Everything_stored_is_there_at_the_next_start()
    {
        var store = Open();
        store.Set("text", "Карта");
        store.Set("number", -7);
        store.Set("flag", true);
        store.Set("blob", [1, 2, 3]);
        store.Close();

        var again = Open();

        Assert.Equal(("Карта", -7, true), (again.Get("text", ""), again.Get("number", 0), again.Get("flag", false)));
        Assert.Equal([1, 2, 3], again.GetBytes("blob"));
        Assert.Equal("otherwise", again.Get("missing", "otherwise"));
    }

    [Fact]
    public void Blobs_are_compressed_and_uncompressed_ones_of_older_versions_are_read()
    {
        var store = Open();
        store.Set("battle", new byte[10_000]);
        store.Close();
        Assert.InRange(new FileInfo(_path).Length, 0, 1_000);

        byte[] older = [1, 0, 0, 0, 6, .. "battle"u8, 2, 3, 0, 0, 0, 7, 8, 9];
        File.WriteAllBytes(_path, [.. SHA256.HashData(older), .. older]);
        Assert.Equal([7, 8, 9], Open().GetBytes("battle"));
    }

    [Fact]
    public void A_damaged_file_gives_way_to_the_state_before_it()
    {
        Save(1);
        Save(2);
        var bytes = File.ReadAllBytes(_path);
        bytes[^1] ^= 1;
        File.WriteAllBytes(_path, bytes);

        Assert.Equal(1, Open().Get("turn", 0));
        Save(3);
        Assert.Equal(3, Open().Get("turn", 0));
    }

    [Fact]
    public void A_file_cut_anywhere_gives_way_though_its_checksum_fits()
    {
        Save(1);
        var store = Open();
        store.Set("turn", 2);
        store.Set("battle", [1, 2, 3]);
        store.Close();
        var state = File.ReadAllBytes(_path)[SHA256.HashSizeInBytes..];

        for (var length = 0; length < state.Length; length++)
        {
            File.WriteAllBytes(_path, [.. SHA256.HashData(state.AsSpan(0, length)), .. state[..length]]);
            Assert.Equal(1, Open().Get("turn", 0));
        }
    }

    [Fact]
    public void A_damaged_file_that_cannot_be_put_aside_gives_way_too()
    {
        Save(1);
        Save(2);
        File.WriteAllBytes(_path, [1, 2, 3]);
        Directory.CreateDirectory(_path + ".damaged"); // refuses the rename like a read-only folder, and to any user

        Assert.Equal(1, Open().Get("turn", 0));
    }

    [Fact]
    public void A_crash_between_the_two_renames_loses_nothing()
    {
        Save(1);
        Save(2);
        File.Move(_path, _path + ".new");

        Assert.Equal(2, Open().Get("turn", 0));
    }

    [Fact]
    public void A_half_written_file_changes_nothing()
    {
        Save(1);
        File.WriteAllBytes(_path + ".new", [1, 2, 3]);

        Assert.Equal(1, Open().Get("turn", 0));
    }

    [Fact]
    public void What_the_disk_refuses_is_reported_and_saved_with_the_next_change()
    {
        var folder = Path.GetDirectoryName(_path)!;
        Directory.Delete(folder);
        File.WriteAllText(folder, "a file in the folder's place");
        var store = Open();
        store.Set("turn", 1);
        store.Close();
        Assert.NotNull(store.Problem);

        File.Delete(folder);
        store.Close();

        Assert.Null(store.Problem);
        Assert.Equal(1, Open().Get("turn", 0));
    }

    [Fact]
    public void A_file_that_is_blocked_for_a_moment_is_saved_all_the_same()
    {
        Save(1);
        var obstacle = Directory.CreateDirectory(_path + ".previous"); // refuses the rename on any system, like a reader on Windows
        _ = Task.Delay(300).ContinueWith(_ => obstacle.Delete());
        var store = Open();
        store.Set("turn", 2);

        store.Close();

        Assert.Null(store.Problem);
        Assert.Equal(2, Open().Get("turn", 0));
    }

    [Fact]
    public void A_file_that_cannot_be_read_now_is_never_taken_for_an_empty_one()
    {
        Save(1);
        Save(2);

        using (new FileStream(_path, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Assert.Throws<IOException>(Open);

        Assert.Equal(2, Open().Get("turn", 0));
    }

    private Store Open() => new(new StoreFile(_path));

    private void Save(int turn)
    {
        var store = Open();
        store.Set("turn", turn);
        store.Close();
    }
}
