using MapRoom.Diplomacy;

namespace MapRoom.Missions;

/// <summary>Own certain provinces, or some more than at the start; or the reverse, as a condition of defeat.</summary>
public sealed class CaptureProvincesTask : Task<CaptureProvincesTaskParameters>
{
    private readonly IPlayer _userPlayer;
    private readonly IBattle _battle;
    private readonly IProvincesRepository _provinces;
    private readonly ICountriesRelationsProvider _relations;
    private int _startingNumberOfProvinces;

    public CaptureProvincesTask(
        ITaskInfo<CaptureProvincesTaskParameters> info, IPlayer userPlayer, IBattle battle, IProvincesRepository provinces,
        ICountriesRelationsProvider relations)
        : base(info)
    {
        (_userPlayer, _battle, _provinces, _relations) = (userPlayer, battle, provinces, relations);
        if (parameters.amount != null)
            _startingNumberOfProvinces = CountProvinces();
        UpdateCounter();
    }

    private int[] listed => parameters.provincesIds ?? [];
    private int owned => listed.Count(_userPlayer.IsOwnerOf);
    private int gained => CountProvinces() - _startingNumberOfProvinces;

    public override bool IsConditionPerformed() => owned == (parameters.shouldBeOwned ? listed.Length : 0)
        && (parameters.amount is not { } amount || (parameters.shouldBeOwned ? gained : -gained) >= amount);

    /// <summary>Nobody is told to take what he may not attack, or anything while he is being driven back.</summary>
    public override bool CheckForFeasibility() =>
        !parameters.shouldBeOwned || (Array.TrueForAll(listed, IsOpenToUser) && !HasLostGround());

    protected override int GetCurrentCounter()
    {
        var missing = parameters.amount is { } amount ? amount - gained : 0;
        return missing > 0 || listed.Length == 0 ? missing : listed.Length - owned;
    }

    protected override string GetCustomFullDescription()
    {
        if (parameters.provincesIds != null)
            return listed.Length > 1 ? fullDescription.Fill("[provinces_counter]", owned) : shortDescription;
        return parameters.amount > 1 ? fullDescription.Fill("[amount_counter]", Math.Max(0, gained)) : shortDescription;
    }

    protected override void DoCustomSaveTo(BinaryWriter writer) => writer.Write(_startingNumberOfProvinces);

    protected override void DoCustomRestoreFrom(BinaryReader reader) => _startingNumberOfProvinces = reader.ReadInt32();

    private bool IsOpenToUser(int provinceId) =>
        _relations.GetCountriesRelations(_userPlayer.country.id, _battle.GetProvinceOwnerId(provinceId), includeDestroyedCountries: false)
            is not (CountriesRelations.Ally or CountriesRelations.Truce);

    private bool HasLostGround() => _userPlayer.GetProvincesCount(LandProvincesFilter.FILTER_ID)
        < Enumerable.Range(0, _provinces.provincesTotal).Select(_provinces.GetProvinceAt)
            .Count(province => !province.isOcean && province.initialOwnerCountryId == _userPlayer.country.id);

    private int CountProvinces() => _userPlayer.GetProvincesCount(parameters.provincesFilter!);
}
