using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Profile;

public sealed class UserProfileTests
{
    private const string Entry = "collection_profile";
    private readonly Store _store = new();

    [Fact]
    public void A_fresh_install_has_the_first_values()
    {
        var profile = Open();

        Assert.Equal((1, 5000, -1, 1, 0),
            (profile.userLevel, profile.influencePointsTotal, profile.lastPlayedCountryId, profile.GetCountryLevel(7),
                profile.creditsTotal));
        Assert.Contains("\"PT\":\"alpha\"", _store.Get(Entry, ""), StringComparison.Ordinal);
        Assert.Contains("STORAGE_CHANGED_DATE", _store.Get(Entry, ""), StringComparison.Ordinal);
    }

    [Fact]
    public void Every_change_is_there_at_the_next_start()
    {
        var profile = Open();
        profile.goldTotal = 12;
        profile.SetMissionUnlocked("scn_a", 3, 2);
        profile.SetCountryUnlockedInRegion(5, "X");
        profile.startTutorialCompleted = true;

        var again = Open();

        Assert.Equal(12, again.goldTotal);
        Assert.True(again.IsMissionUnlocked("Scn_A", 3, 2));
        Assert.True(again.IsCountryUnlockedInRegion(5, "X"));
        Assert.True(again.startTutorialCompleted);
        Assert.Contains("\"UM_SCN_A_3_2\":\"1\"", _store.Get(Entry, ""), StringComparison.Ordinal);
        Assert.Contains("\"UCM_X_5\":\"1\"", _store.Get(Entry, ""), StringComparison.Ordinal);
    }

    [Fact]
    public void Setting_the_same_value_changes_nothing()
    {
        var disk = new LocalDisk(_store);
        var profile = new UserProfile(disk) { creditsTotal = 5 };
        disk.Flush();
        var date = profile.changedDate;

        profile.creditsTotal = 5;

        Assert.False(disk.hasBufferedData);
        Assert.Equal(date, profile.changedDate);
    }

    [Theory]
    [InlineData("{\"UAL\":\"7\"")]
    [InlineData("{\"UAL\":7}")]
    [InlineData("[]")]
    public void A_damaged_profile_is_kept_and_a_fresh_one_starts(string damaged)
    {
        _store.Set(Entry, damaged);

        Assert.Equal(1, Open().userLevel);
        Assert.Equal(damaged, _store.Get(Entry + "_damaged", ""));
        Assert.Equal(1, Open().userLevel);
    }

    [Theory]
    [InlineData("x")]
    [InlineData("99999999999")]
    public void A_bad_number_gives_way_to_its_default_and_the_rest_is_kept(string number)
    {
        _store.Set(Entry, $$"""{"IPA":"{{number}}","UAL":"7"}""");

        Assert.Equal((5000, 7), (Open().influencePointsTotal, Open().userLevel));
    }

    [Fact]
    public void A_level_below_the_first_one_is_a_bad_number()
    {
        _store.Set(Entry, """{"UAL":"0","CL_5":"-3","CL_6":"4"}""");

        Assert.Equal((1, 1, 4), (Open().userLevel, Open().GetCountryLevel(5), Open().GetCountryLevel(6)));
    }

    [Fact]
    public void The_cloud_copy_brings_everything_back_and_replaces_the_old_profile()
    {
        var source = new UserProfile(new LocalDisk(new Store())) { userLevel = 3 };
        var profile = Open();
        profile.goldTotal = 99;
        var replaced = 0;
        profile.OnReinitialized += () => replaced++;

        profile.InitializeFrom([.. source.ToBinary()]);

        Assert.Equal((3, 0, 1, source.changedDate), (profile.userLevel, profile.goldTotal, replaced, profile.changedDate));
        Assert.DoesNotContain("\"GA\"", _store.Get(Entry, ""), StringComparison.Ordinal);
        Assert.Equal(4096, source.ToBinary().Length);
    }

    [Theory]
    [InlineData("01000000" + "035541")] // ends within the key
    [InlineData("02000000" + "01410131" + "01410132")] // a key twice
    [InlineData("01000000" + "FFFFFFFF07")] // a text of two gigabytes
    [InlineData("01000000" + "01FF0131")] // not UTF-8
    [InlineData("0100")] // ends within the count
    [InlineData("00000000" + "00000000")] // only zeros
    [InlineData("FFFFFFFF")] // a negative number of pairs
    public void A_broken_payload_leaves_the_profile_as_it_was(string payload)
    {
        var profile = Open();
        profile.goldTotal = 99;

        Assert.Throws<InvalidDataException>(() => profile.InitializeFrom(Convert.FromHexString(payload)));

        Assert.Equal(99, profile.goldTotal);
        Assert.Equal(99, Open().goldTotal);
    }

    [Theory]
    [InlineData(9_000, true)]
    [InlineData(20_000, false)]
    public void A_payload_is_stored_in_one_write_unless_it_holds_more_pairs_than_any_profile(int pairs, bool isSound)
    {
        var disk = new Stub<IDeviceDisk>();
        var profile = new UserProfile(disk.Object);
        disk.Calls.Clear();

        var error = Record.Exception(() => profile.InitializeFrom(PayloadOf(pairs)));

        Assert.Equal(isSound, error == null);
        Assert.Equal(isSound ? [nameof(IDeviceDisk.Clear), nameof(IDeviceDisk.WriteToBuffer)] : [], disk.Calls);
    }

    [Fact]
    public void A_large_profile_goes_to_the_cloud_in_more_blocks()
    {
        var profile = Open();
        for (var country = 0; country < 500; country++)
            profile.SetCountryExperience(country, 123456);

        var copy = new UserProfile(new LocalDisk(new Store()));
        copy.InitializeFrom(profile.ToBinary());

        Assert.Equal(2 * 4096, profile.ToBinary().Length);
        Assert.Equal(123456, copy.GetCountryExperience(499));
    }

    private static byte[] PayloadOf(int pairs)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(pairs);
        for (var i = 0; i < pairs; i++)
        {
            writer.Write($"CEXP_{i}");
            writer.Write("1");
        }
        return stream.ToArray();
    }

    private UserProfile Open() => new(new LocalDisk(_store));
}
