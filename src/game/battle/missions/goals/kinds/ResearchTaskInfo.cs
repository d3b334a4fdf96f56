using MapRoom.Economy;

namespace MapRoom.Missions;

/// <summary>The technology's name is left to the live goal: only a battle knows the country's trees.</summary>
public sealed class ResearchTaskInfo(ITaskParameters node, IInterpreter interpreter)
    : LeafTaskInfo<ResearchTaskParameters>(node, (text, it) => FillParametersInLocalizedDesc(text, it, interpreter))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateResearchTask(this);

    private static string FillParametersInLocalizedDesc(string text, ResearchTaskParameters it, IInterpreter interpreter)
    {
        if (it.trees is { } trees)
            text = text.FillNames("[tree]", trees.Select(tree => interpreter.Translate(CountryScience.GetNameIdOfTree(tree))));
        return text.FillColored("[research]", "[research]").FillColored("[amount]", it.amount);
    }
}
