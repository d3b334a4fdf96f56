namespace MapRoom.Economy;

/// <summary>Brings a unit type to a level by giving the technologies that raise it, with their prerequisites.</summary>
public sealed class LevelUpStartBonus(IScienceRepository scienceRepository, IPlayer userPlayer, IUnitsBonusesRepository unitsBonuses)
    : BaseObject, IBattleStartBonus
{
    public IEnumerator Apply(string parameters)
    {
        var (type, level) = Json.Parse<LevelUpParameters>(parameters, "a start bonus");
        var missingLevels = level - unitsBonuses.GetProviderForCountry(userPlayer.country.id)!.GetUnitLevel(type);
        var tree = scienceRepository.GetScienceFor(userPlayer.country.id).GetScienceTreeFor(type);
        foreach (var technology in tree.allTechs.Where(technology => WouldRaise(technology, type)).Take(missingLevels))
            UnlockTechnology(technology);
        yield break;
    }

    private static bool WouldRaise(IScienceTechnologyInfo technology, TroopsUnitType type) =>
        technology.logic is MilitaryTechnology { state: not TreeElementState.Unlocked } military && military.IsLevelUpFor(type);

    private static void UnlockTechnology(IScienceTechnologyInfo technology)
    {
        if (technology.state == TreeElementState.Locked)
            UnlockBlockingTechs(technology);
        technology.logic!.StartUnlock(turns: 0);
    }

    private static void UnlockBlockingTechs(IScienceTechnologyInfo technology)
    {
        var prerequisites = technology.blockingTechs.Where(prerequisite => !prerequisite.isBlockedInScenario).ToList();
        if (technology.isAllBlocking)
            prerequisites.ForEach(UnlockTechnology);
        else
            UnlockTechnology(prerequisites.Find(prerequisite => prerequisite.state == TreeElementState.Unlockable) ?? prerequisites[0]);
    }
}
