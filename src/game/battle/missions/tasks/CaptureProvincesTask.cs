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

    private int[] Listed => parameters.provincesIds ?? [];
    private int Owned => Listed.Count(_userPlayer.IsOwnerOf);
    private int Gained => CountProvinces() - _startingNumberOfProvinces;

    public override bool IsConditionPerformed() => Owned == (parameters.shouldBeOwned ? Listed.Length : 0)
        && (parameters.amount is not { } amount || (parameters.shouldBeOwned ? Gained : -Gained) >= amount);

    protected override int GetCurrentCounter()
    {
        var missing = parameters.amount is { } amount ? amount - Gained : 0;
        return missing > 0 || Listed.Length == 0 ? missing : Listed.Length - Owned;
    }

    protected override string GetCustomFullDescription()
    {
        if (parameters.provincesIds != null)
            return Listed.Length > 1 ? fullDescription.Fill("[provinces_counter]", Owned) : shortDescription;
        return parameters.amount > 1 ? fullDescription.Fill("[amount_counter]", Math.Max(0, Gained)) : shortDescription;
    }

    protected override void DoCustomSaveTo(BinaryWriter writer) => writer.Write(_startingNumberOfProvinces);

    protected override void DoCustomRestoreFrom(BinaryReader reader) => _startingNumberOfProvinces = reader.ReadInt32();

    private int CountProvinces() => _userPlayer.GetProvincesCount(parameters.provincesFilter!);
}
