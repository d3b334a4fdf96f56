namespace MapRoom.Missions;

/// <summary>A country has lost certain provinces, or all of a kind.</summary>
public sealed class CountriesLostProvincesTask : Task<CountryLostProvincesParameters>
{
    private readonly IProvincesLocalizator _provincesLocalizator;
    private readonly IPlayer _player;

    public CountriesLostProvincesTask(ITaskInfo<CountryLostProvincesParameters> info, IPlayersRepository playersRepository,
        IProvincesLocalizator provincesLocalizator) : base(info)
    {
        _provincesLocalizator = provincesLocalizator;
        _player = playersRepository.GetPlayerOf(parameters.countryId, info);
        UpdateCounter();
    }

    private IEnumerable<int> provincesLeft =>
        parameters.provincesIds?.Where(_player.IsOwnerOf) ?? _player.GetAllProvinces(parameters.provincesFilter!);

    public override bool IsConditionPerformed() => GetCurrentCounter() == 0;

    protected override int GetCurrentCounter() => provincesLeft.Count();

    protected override string GetCustomFullDescription()
    {
        var left = GetCurrentCounter();
        if (parameters.provincesIds?.Length <= 1 || parameters.provincesIds == null && left == 0)
            return shortDescription;
        return fullDescription.Fill("[counter]", left).Fill("[provinces_left]", _provincesLocalizator.GetNames(provincesLeft));
    }
}
