namespace MapRoom.Missions;

/// <summary>The player has saved up an amount.</summary>
public sealed class AccumulateResourcesTask : Task<AccumulateResourcesTaskParameters>
{
    private readonly IPlayer _userPlayer;
    private readonly IInterpreter _interpreter;

    public AccumulateResourcesTask(ITaskInfo<AccumulateResourcesTaskParameters> info, IPlayer userPlayer, IInterpreter interpreter)
        : base(info)
    {
        _interpreter = interpreter;
        _userPlayer = userPlayer;
        UpdateCounter();
        userPlayer.OnResourcesAmountChanged += TaskStateUpdated;
    }

    public override bool IsConditionPerformed() => _userPlayer.availableResources >= parameters.amount;

    protected override int GetCurrentCounter() => parameters.amount - _userPlayer.availableResources;

    protected override string GetCustomFullDescription() =>
        fullDescription.Fill("[counter]", _userPlayer.availableResources.ToText(_interpreter));
}
