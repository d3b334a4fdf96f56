namespace MapRoom.Ai;

/// <summary>
/// Moves the fleets. For each flotilla it picks the preset's actions at random by weight, without repeats, until one succeeds. Each
/// attempt is one step.
/// </summary>
public sealed class NavyTask(IAiNavyActionsRepository actionsRepository, IProvincesRepository provincesRepository, IRandom random)
    : BaseObject, IAiTask
{
    private readonly Dictionary<string, string> _presets = [];

    public bool repeatTwice => false;

    public bool ExecutionConditionSatisfiedFor(IPlayer player, IAiMemory memory) => true;

    /// <summary>The parameters are the name of a fleet preset.</summary>
    public void AddConfig(string presetName, string parameters) => _presets.TryAdd(presetName, parameters);

    public bool Perform(IPlayer player, IAiMemory memory)
    {
        var navyProvinces = FillPendingNavyProvinces(player, memory);
        if (navyProvinces.Count > 0 && TrySettle(navyProvinces[0], player, memory))
        {
            navyProvinces.RemoveAt(0);
            memory.RemoveVariable(AiMemoryVariable.NavyActions);
        }
        if (navyProvinces.Count > 0)
            return false;
        memory.RemoveVariable(AiMemoryVariable.SourceProvinces); // the next task reuses this variable
        return true;
    }

    private bool TrySettle(IProvince province, IPlayer player, IAiMemory memory)
    {
        var actions = GetAvailableActions(player, memory);
        return actions.Count == 0 || SelectActionByProbability(actions).Perform(province, player, memory) || actions.Count == 0;
    }

    private List<IProvince> FillPendingNavyProvinces(IPlayer player, IAiMemory memory)
    {
        if (memory.GetVariable<List<IProvince>?>(AiMemoryVariable.SourceProvinces, defaultValue: null) is not { } provinces)
            memory.SetVariable(AiMemoryVariable.SourceProvinces, provinces = GetNavyProvincesBelongTo(player));
        return provinces;
    }

    private List<IProvince> GetNavyProvincesBelongTo(IPlayer player)
    {
        var provinces = new List<IProvince>();
        for (var i = 0; i < player.provincesTotal; i++)
            if (provincesRepository.GetProvinceBy(player.GetProvinceAt(i)) is { isOcean: true } sea
                && player.army.GetTroopsAt(sea.id)?.HasIdleUnitsIn(TroopsBranch.Navy) == true)
                provinces.Add(sea);
        random.Shuffle(provinces);
        return provinces;
    }

    /// <summary>The actions that the first flotilla has not tried yet.</summary>
    private List<IAiNavyAction> GetAvailableActions(IPlayer player, IAiMemory memory)
    {
        if (memory.GetVariable<List<IAiNavyAction>?>(AiMemoryVariable.NavyActions, defaultValue: null) is { } untried)
            return untried;
        List<IAiNavyAction> actions = [.. actionsRepository.GetActionsForPreset(_presets[player.behaviorPreset])];
        memory.SetVariable(AiMemoryVariable.NavyActions, actions);
        return actions;
    }

    /// <summary>Removes the selected action from the list. If all weights are zero, the last one is selected.</summary>
    private IAiNavyAction SelectActionByProbability(List<IAiNavyAction> actions)
    {
        var totalProbability = SumActionsProbability(actions);
        var roll = totalProbability > 0 ? random.Between(0, totalProbability) : 0;
        var index = 0;
        for (; index < actions.Count - 1 && roll >= actions[index].selectionProbability; index++)
            roll -= actions[index].selectionProbability;
        var drawn = actions[index];
        actions.RemoveAt(index);
        return drawn;
    }

    private static int SumActionsProbability(List<IAiNavyAction> actions)
    {
        var sum = 0;
        foreach (var action in actions)
            sum += action.selectionProbability;
        return sum;
    }
}
