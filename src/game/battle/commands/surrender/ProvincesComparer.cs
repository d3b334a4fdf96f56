namespace MapRoom.Commands;

/// <summary>The surrendering country's own capitals first, then its own key and strategical provinces, then all others.</summary>
internal sealed class ProvincesComparer(int surrenderingCountryId) : BaseObject, IComparer<IProvince>
{
    public int Compare(IProvince? x, IProvince? y) => GetClass(x!).CompareTo(GetClass(y!));

    private int GetClass(IProvince province)
    {
        if (province.initialOwnerCountryId != surrenderingCountryId)
            return 2;
        if (province.isCapital)
            return 0;
        return province.isKey || province.isStrategical ? 1 : 2;
    }
}
