namespace MapRoom.Ai;

/// <summary>A task that processes one province per step, so that its work can be spread over frames.</summary>
public abstract class BaseAiTask<TState>(
    IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random, bool executeWhenHasEnemies)
    : AiBehavior(commandsExecutor, random), IAiTask where TState : AiTaskExecutionState, new()
{
    public IBattle battle { get; } = battle;

    public TState state { get; } = new();

    public virtual bool repeatTwice => false;

    /// <summary>True for the player's own provinces, false for the adjacent enemy ones.</summary>
    protected virtual bool useNativeProvincesAsSources => true;

    public virtual bool ExecutionConditionSatisfiedFor(IPlayer player, IAiMemory memory) =>
        !executeWhenHasEnemies || memory.GetVariable(AiMemoryVariable.HasPlayerEnemies, defaultValue: false);

    public virtual void AddConfig(string presetName, string parameters)
    {
    }

    public bool Perform(IPlayer player, IAiMemory memory)
    {
        try
        {
            FillSourceProvinces(player, memory);
            return state.sourceProvinces.Count == 0 || ProcessFirstProvince(player, memory);
        }
        finally
        {
            state.Clear();
        }
    }

    protected abstract bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory);

    /// <summary>True when the selected province is done; otherwise it is selected again.</summary>
    protected abstract bool ProcessSelectedProvince(IPlayer player, IAiMemory memory);

    protected virtual void OrderSourceProvinces(List<int> sourceProvinces, IPlayer player) => random.Shuffle(sourceProvinces);

    private bool ProcessFirstProvince(IPlayer player, IAiMemory memory)
    {
        state.selectedProvince = state.sourceProvinces[0];
        if (HasChangedSides(state.selectedProvince, player) || ProcessSelectedProvince(player, memory))
            state.sourceProvinces.RemoveAt(0);
        if (state.sourceProvinces.Count > 0)
            return false;
        memory.RemoveVariable(AiMemoryVariable.SourceProvinces);
        return true;
    }

    /// <summary>An earlier step may have captured an enemy province, or made its owner surrender it to another country.</summary>
    private bool HasChangedSides(int provinceId, IPlayer player) =>
        !useNativeProvincesAsSources && !battle.IsEnemyProvince(provinceId, player.country.id);

    private void FillSourceProvinces(IPlayer player, IAiMemory memory)
    {
        if (memory.GetVariable<List<int>?>(AiMemoryVariable.SourceProvinces, defaultValue: null) is { } remaining)
        {
            state.sourceProvinces = remaining;
            return;
        }
        state.firstExecution = true;
        state.sourceProvinces = GetTaskSourceProvinces(player, memory);
        OrderSourceProvinces(state.sourceProvinces, player);
        if (state.sourceProvinces.Count > 0)
            memory.SetVariable(AiMemoryVariable.SourceProvinces, state.sourceProvinces);
    }

    private List<int> GetTaskSourceProvinces(IPlayer player, IAiMemory memory) =>
        useNativeProvincesAsSources ? GetSuitableNativeProvinces(player, memory) : GetSuitableEnemyProvinces(player, memory);

    private List<int> GetSuitableNativeProvinces(IPlayer player, IAiMemory memory)
    {
        var provinces = new List<int>();
        for (var i = 0; i < player.provincesTotal; i++)
            if (player.GetProvinceAt(i) is var province && ProvinceSatisfiedTaskConditions(province, player, memory))
                provinces.Add(province);
        return provinces;
    }

    private List<int> GetSuitableEnemyProvinces(IPlayer player, IAiMemory memory)
    {
        var provinces = new List<int>();
        for (var i = 0; i < player.provincesTotal; i++)
            foreach (var neighbour in battle.GetProvinceNeighbours(player.GetProvinceAt(i)))
                if (battle.IsEnemyProvince(neighbour.provinceId, player.country.id)
                    && !provinces.Contains(neighbour.provinceId)
                    && ProvinceSatisfiedTaskConditions(neighbour.provinceId, player, memory))
                    provinces.Add(neighbour.provinceId);
        return provinces;
    }
}
