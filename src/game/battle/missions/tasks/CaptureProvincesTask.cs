namespace MapRoom.Missions;

/// <summary>Own certain provinces, or some more than at the start; or the reverse, as a condition of defeat.</summary>
public sealed class CaptureProvincesTask : Task<CaptureProvincesTaskParameters>
{
    private readonly IPlayer _userPlayer;
    private int _startingNumberOfProvinces;

    public CaptureProvincesTask(ITaskInfo<CaptureProvincesTaskParameters> info, IPlayer userPlayer) : base(info)
    {
        _userPlayer = userPlayer;
        if (parameters.amount != null)
            _startingNumberOfProvinces = CountProvinces();
        UpdateCounter();
    }

    private int[] listed => parameters.provincesIds ?? [];
    private int owned => listed.Count(_userPlayer.IsOwnerOf);
    private int gained => CountProvinces() - _startingNumberOfProvinces;

    public override bool IsConditionPerformed() => owned == (parameters.shouldBeOwned ? listed.Length : 0)
        && (parameters.amount is not { } amount || (parameters.shouldBeOwned ? gained : -gained) >= amount);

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

    private int CountProvinces() => _userPlayer.GetProvincesCount(parameters.provincesFilter!);
}
