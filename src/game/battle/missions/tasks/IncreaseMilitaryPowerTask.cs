namespace MapRoom.Missions;

/// <summary>The player's army has grown to a strength.</summary>
public sealed class IncreaseMilitaryPowerTask : Task<IncreaseMilitaryPowerTaskParameters>
{
    private readonly IPlayer _userPlayer;
    private readonly IInterpreter _interpreter;

    public IncreaseMilitaryPowerTask(ITaskInfo<IncreaseMilitaryPowerTaskParameters> info, IPlayer userPlayer, IInterpreter interpreter)
        : base(info)
    {
        _userPlayer = userPlayer;
        _interpreter = interpreter;
        UpdateCounter();
    }

    private float power => _userPlayer.army.GetTroopsPower();

    public override bool IsConditionPerformed() => power >= parameters.amount;

    protected override int GetCurrentCounter() => parameters.amount - (int)MathF.Floor(power);

    protected override string GetCustomFullDescription() => fullDescription.Fill("[counter]", ((int)power).ToText(_interpreter));
}
