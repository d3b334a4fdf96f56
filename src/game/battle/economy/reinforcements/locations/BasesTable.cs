namespace MapRoom.Economy;

/// <summary>The bases of one kind by country. Guerrillas, and others that are not in it, never get any.</summary>
internal sealed class BasesTable(int unlockCooldown)
{
    private const int MinBytesOfCountry = 3 * sizeof(int);

    private readonly OrderedDictionary<int, CountryBases> _countries = [];

    public OrderedDictionary<int, CountryBases>.ValueCollection all => _countries.Values;

    public CountryBases? Find(int countryId) => _countries.GetValueOrDefault(countryId);

    /// <summary>Gives each base to its first owner, and an entry to every player.</summary>
    public void Fill(IPlayersRepository players, IProvincesRepository provinces, Predicate<IProvince> isBase)
    {
        foreach (var province in provinces.All())
            if (isBase(province))
                Enter(province.initialOwnerCountryId).usable.Add(province.id);
        foreach (var player in players.All())
            Enter(player.country.id);
    }

    public void HandOver(int provinceId, int oldOwnerId, int newOwnerId)
    {
        Find(oldOwnerId)?.Lose(provinceId);
        Find(newOwnerId)?.locked.Add(new LockedBase(provinceId, unlockCooldown));
    }

    public void CountDown()
    {
        foreach (var bases in all)
            bases.CountDown();
    }

    public byte[] Save() => SavedState.Write(writer =>
    {
        writer.Write(_countries.Count);
        foreach (var (countryId, bases) in _countries)
            WriteList(writer, countryId, bases.usable, writer.Write);
        foreach (var (countryId, bases) in _countries)
            WriteList(writer, countryId, bases.locked, one => WriteLock(writer, one));
    });

    public void Restore(byte[] save, IBattle battle)
    {
        var reader = SavedState.Read(save);
        var countries = reader.ReadCount(MinBytesOfCountry);
        _countries.Clear();
        for (var i = 0; i < countries; i++)
            ReadList(reader, bases => bases.usable.Add(reader.ReadProvinceId(battle)));
        for (var i = 0; i < countries; i++)
            ReadList(reader, bases => bases.locked.Add(new LockedBase(reader.ReadProvinceId(battle), reader.ReadInt32())));
    }

    private static void WriteList<T>(BinaryWriter writer, int countryId, List<T> entries, Action<T> write)
    {
        writer.Write(countryId);
        writer.Write(entries.Count);
        entries.ForEach(write);
    }

    private static void WriteLock(BinaryWriter writer, LockedBase locked)
    {
        writer.Write(locked.provinceId);
        writer.Write(locked.cooldown);
    }

    private void ReadList(BinaryReader reader, Action<CountryBases> readEntry)
    {
        var bases = Enter(reader.ReadInt32());
        for (var left = reader.ReadCount(sizeof(int)); left > 0; left--)
            readEntry(bases);
    }

    private CountryBases Enter(int countryId) => Find(countryId) ?? (_countries[countryId] = new CountryBases());
}
