namespace MapRoom.Missions;

/// <summary>A country is cut down to a number of provinces.</summary>
public sealed class DecreaseCountryProvincesTask : Task<DecreaseCountryProvincesParameters>
{
    private readonly IPlayer _player;

    public DecreaseCountryProvincesTask(ITaskInfo<DecreaseCountryProvincesParameters> info, IPlayersRepository playersRepository)
        : base(info)
    {
        _player = playersRepository.GetPlayerOf(parameters.countryId, info);
        UpdateCounter();
    }

    public override bool IsConditionPerformed() => GetCurrentCounter() <= 0;

    protected override int GetCurrentCounter() => CountProvinces() - parameters.amount;

    protected override string GetCustomFullDescription() => fullDescription.Fill("[counter]", CountProvinces());

    private int CountProvinces() => _player.GetProvincesCount(parameters.provincesFilter!);
}
