namespace MapRoom.World;

/// <summary>What all players have in common, whoever plays them.</summary>
public abstract class Player(ICountry country, IProvincesFiltersFactory provincesFiltersFactory) : BaseObject, IPlayer
{
    private readonly OwnedProvinces _provinces = new();
    private readonly PlayerArmy _army = new(country.troopsSet);
    private int _resourcesAmount;
    private float _readinessValue;

    public event PlayerTurnEndedDelegate? OnMovesCompleted;
    public event PlayerResourcesAmountChangedDelegate? OnResourcesAmountChanged;
    public event PlayerReadinessChangedDelegate? OnReadinessChanged;
    public event PlayerDestroyedDelegate? OnDestroyed;
    public event PlayerDestroyedDelegate? OnDestroyedByFatigue;

    public virtual string behaviorPreset => "";

    public ICountry country { get; } = country;

    public abstract PlayerControllerType controllerType { get; }

    public abstract int resourcesLimit { get; }

    public abstract int maxTurnIncome { get; }

    public int minimumResourcesIncome { get; set; }

    public IPlayerArmy army => _army;

    public int provincesTotal => _provinces.count;

    public bool isDestroyed
    {
        get
        {
            var land = provincesFiltersFactory.Create(LandProvincesFilter.FILTER_ID);
            for (var i = 0; i < _provinces.count; i++)
                if (land.IsProvinceFits(_provinces[i]))
                    return false;
            return true;
        }
    }

    public int availableResources
    {
        get => _resourcesAmount;
        set
        {
            if (value == _resourcesAmount)
                return;
            _resourcesAmount = value;
            Failsafe.Raise(OnResourcesAmountChanged, static listener => listener()); // who has paid must get what he paid for
        }
    }

    public float readiness
    {
        get => _readinessValue;
        set
        {
            _readinessValue = Math.Clamp(value, 0, 100);
            Failsafe.Raise(OnReadinessChanged, static listener => listener());
            if (_readinessValue <= 0)
                OnDestroyedByFatigue?.Invoke(this);
        }
    }

    public bool IsOwnerOf(int provinceId) => _provinces.Contains(provinceId);

    public int GetProvincesCount(string provincesFilterId)
    {
        var filter = provincesFiltersFactory.Create(provincesFilterId);
        var count = 0;
        for (var i = 0; i < _provinces.count; i++)
            if (filter.IsProvinceFits(_provinces[i]))
                count++;
        return count;
    }

    public List<int> GetAllProvinces(string provincesFilterId)
    {
        var filter = provincesFiltersFactory.Create(provincesFilterId);
        var found = new List<int>(_provinces.count);
        for (var i = 0; i < _provinces.count; i++)
            if (filter.IsProvinceFits(_provinces[i]))
                found.Add(_provinces[i]);
        return found;
    }

    public void AddProvince(int provinceId) => _provinces.Add(provinceId);

    public int GetProvinceAt(int provinceIndex) => provinceIndex < _provinces.count ? _provinces[provinceIndex] : -1;

    public void RemoveProvince(int provinceId)
    {
        var wasDestroyed = isDestroyed;
        _provinces.Remove(provinceId);
        _army.RemoveTroopsFrom(provinceId);
        if (!wasDestroyed && isDestroyed)
            Failsafe.Raise(OnDestroyed, listener => listener(this));
    }

    public virtual void FinishMoves() => Failsafe.Raise(OnMovesCompleted, static listener => listener());

    public void PrepareForNewTurn() => _army.PrepareForNewTurn();

    public byte[] GetInternalState() => SavedState.Write(writer =>
    {
        writer.Write(_resourcesAmount);
        writer.Write(_provinces.count);
        for (var i = 0; i < _provinces.count; i++)
            writer.Write(_provinces[i]);
        writer.Write(_readinessValue);
    });

    /// <summary>Raises no resources event: listeners would judge the mission on a partly restored battle.</summary>
    public void RestoreInternalStateFrom(byte[] playerState)
    {
        var reader = SavedState.Read(playerState);
        _resourcesAmount = reader.ReadInt32();
        _provinces.Clear();
        for (var left = reader.ReadCount(sizeof(int)); left > 0; left--)
            _provinces.Add(reader.ReadProvinceId());
        readiness = reader.ReadSingle();
    }
}
