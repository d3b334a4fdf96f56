namespace MapRoom.Commands;

/// <summary>A connected piece of lost land, as one receiver sees it.</summary>
internal sealed class ProvincesGroup : BaseObject
{
    private readonly IBattle _battle;
    private readonly int _surrenderingCountryId;
    private readonly int _receiverId;
    private readonly List<IProvince> _allProvinces = [];
    private readonly List<IProvince> _borderProvinces = [];
    private readonly List<IProvince> _keyProvinces = [];

    /// <summary>Takes the first province left and everything that hangs together with it.</summary>
    public ProvincesGroup(IBattle battle, int surrenderingCountryId, int receiverId, List<IProvince> provincesLeft)
    {
        _battle = battle;
        _surrenderingCountryId = surrenderingCountryId;
        _receiverId = receiverId;
        Take(provincesLeft[0], provincesLeft);
    }

    public IReadOnlyList<IProvince> provinces => _allProvinces;

    public int provincesCount => _allProvinces.Count;

    public int borderProvincesCount => _borderProvinces.Count;

    public int keyProvincesCount => _keyProvinces.Count;

    public bool hasCapital => capital != null;

    public IProvince? capital { get; private set; }

    public bool Contains(IProvince province) => _allProvinces.Contains(province);

    /// <summary>Where a receiver of only a part begins: at its border, else at what is worth most.</summary>
    public List<IProvince> GetFirstProvinces(int amount) => _borderProvinces.Count > 0
        ? [.. _borderProvinces.Take(amount)]
        : [capital ?? _keyProvinces.FirstOrDefault() ?? _allProvinces[0]];

    private void Take(IProvince province, List<IProvince> provincesLeft)
    {
        provincesLeft.Remove(province);
        _allProvinces.Add(province);
        Rate(province);
        foreach (var link in province.neighbours)
        {
            var neighbour = _battle.GetProvinceBy(link.provinceId);
            if (_battle.GetProvinceOwnerId(link.provinceId) == _receiverId)
                AddBorderProvince(province);
            else if (provincesLeft.Contains(neighbour))
                Take(neighbour, provincesLeft);
        }
    }

    private void Rate(IProvince province)
    {
        if (province.initialOwnerCountryId != _surrenderingCountryId)
            return;
        if (province.isCapital)
            capital ??= province;
        else if (province.isKey || province.isStrategical)
            _keyProvinces.Add(province);
    }

    private void AddBorderProvince(IProvince province)
    {
        if (!_borderProvinces.Contains(province))
            _borderProvinces.Add(province);
    }
}
