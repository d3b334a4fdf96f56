namespace MapRoom.Missions;

/// <summary>The player's income has grown to an amount.</summary>
public sealed class IncreaseIncomeTask : Task<IncreaseIncomeTaskParameters>
{
    private readonly IPlayer _player;
    private readonly IPlayersTurnIncomeCounter _incomeCounter;
    private readonly IInterpreter _interpreter;

    public IncreaseIncomeTask(
        ITaskInfo<IncreaseIncomeTaskParameters> info, IPlayer player, IPlayersTurnIncomeCounter incomeCounter, IInterpreter interpreter)
        : base(info)
    {
        _interpreter = interpreter;
        _player = player;
        _incomeCounter = incomeCounter;
        UpdateCounter();
    }

    private int income => _incomeCounter.GetTurnIncomeFor(_player);

    public override bool IsConditionPerformed() => income >= parameters.income;

    protected override int GetCurrentCounter() => parameters.income - income;

    protected override string GetCustomFullDescription() => fullDescription.Fill("[counter]", income.ToText(_interpreter));
}
