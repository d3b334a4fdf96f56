/*
 * Puts technologies into a plan's science config and follows their research in the running battle.
 * `WithTree` belongs to the preparation, while the other extensions ask the battle's science
 * repository, all but `ScienceOf` for the Reds only.
 */
namespace MapRoom.Tests.Kit;

/// <summary>Gives the countries of a small battle something to research; by default their trees are empty.</summary>
public static class SmallScience
{
    /// <summary>Costs 100, takes 3 turns and needs nothing.</summary>
    public static TechnologyParameters Tech(int index, TechnologyType type = TechnologyType.Empty, string parameters = "") => new(
        index, type, $"tech{index}", "", "", "", parameters, linePosition: index, columnPosition: 1, blockingTechs: [], isAllBlocking: true,
        price: 100, duration: 3, isAdditional: false);

    public static SmallBattlePlan WithTree(this SmallBattlePlan plan, ScienceTreeType type, params TechnologyParameters[] techs)
    {
        // The tree is replaced inside the object that `Read` returns and is not stored again, so
        // this relies on the assets handing out the kept instance.
        var trees = ((ScienceConfig)plan.Assets.Read("configs/science", typeof(ScienceConfig))!).unions[0].trees;
        trees[(int)type] = new ScienceTreeParameters(type, techs);
        return plan;
    }

    public static ICountryScience ScienceOf(this RulesBattle battle, int countryId) =>
        battle.Get<IScienceRepository>().GetScienceFor(countryId);

    public static IScienceTechnologyInfo Technology(this SmallBattle battle, ScienceTreeType tree, int index) =>
        battle.ScienceOf(Nation.Red).GetScienceTree(tree).GetTechnologyWith(index);

    /// <summary>
    /// The filter runs when the result is enumerated, so a sequence kept over several turns shows
    /// the later states.
    /// </summary>
    public static IEnumerable<int> Researched(this SmallBattle battle, ScienceTreeType tree) =>
        battle.ScienceOf(Nation.Red).GetScienceTree(tree).allTechs.Where(tech => tech.state == TreeElementState.Unlocked)
            .Select(tech => tech.index);

    /// <summary>The Reds start a research, and turns pass until it is done.</summary>
    public static void Research(this SmallBattle battle, ScienceTreeType tree, int index)
    {
        // Counted in a local before the start, so nothing that happens during research alters the
        // number of turns: a `Tech` takes three calls of `EndTurn`.
        var turns = battle.Technology(tree, index).duration;
        battle.ScienceOf(Nation.Red).StartResearch(tree, index);
        for (; turns > 0; turns--)
            battle.EndTurn();
    }
}
