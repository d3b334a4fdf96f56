namespace MapRoom.Missions;

/// <summary>The player has saved up an amount.</summary>
public sealed class AccumulateResourcesTask : Task<AccumulateResourcesTaskParameters>
{
    private readonly IPlayer _userPlayer;

    public AccumulateResourcesTask(ITaskInfo<AccumulateResourcesTaskParameters> info, IPlayer userPlayer) : base(info)
    {
        _userPlayer = userPlayer;
        UpdateCounter();
        userPlayer.OnResourcesAmountChanged += TaskStateUpdated;
    }

    public override bool IsConditionPerformed() => _userPlayer.availableResources >= parameters.amount;

    protected override int GetCurrentCounter() => parameters.amount - _userPlayer.availableResources;

    protected override string GetCustomFullDescription() => fullDescription.Fill("[counter]", _userPlayer.availableResources);
}
