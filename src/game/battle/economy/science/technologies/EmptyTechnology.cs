namespace MapRoom.Economy;

/// <summary>Only holds a place in its tree.</summary>
public sealed class EmptyTechnology : ScienceTechnology
{
    public override IReadOnlyList<IParameterDetailedInfo> GetParametersInfo() => [];

    protected override void OnTechnologyUnlocked()
    {
    }
}
