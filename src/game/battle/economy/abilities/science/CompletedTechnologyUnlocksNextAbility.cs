using MapRoom.Playback;

namespace MapRoom.Economy;

/// <summary>A chance that a completed research brings another technology of its tree for nothing.</summary>
public sealed class CompletedTechnologyUnlocksNextAbility : BaseObject
{
    private readonly ScienceTreeType[] _trees;
    private readonly int _percent;
    private readonly ICountryScience _countryScience;
    private readonly IRandom _random;
    private readonly IUserImmediatelyTechnologyNotification _notification;

    public CompletedTechnologyUnlocksNextAbility(
        IPassiveAbilityParameters ability, IScienceRepository science, IRandom random, IUserImmediatelyTechnologyNotification notification)
    {
        _trees = ability.parameters.GetList<ScienceTreeType>("science_tree");
        _percent = ability.parameters.Get<int>("amount");
        _countryScience = science.GetScienceFor(ability.countryId);
        _random = random;
        _notification = notification;
        _countryScience.OnResearchCompleted += TryUnlocksNext;
    }

    /// <summary>A technology that is given completes no research, so this cannot set itself off again.</summary>
    private void TryUnlocksNext(int countryId, IScienceTechnologyInfo completed)
    {
        if (_random.Between(0f, 100f) > _percent || !_trees.Covers(completed.scienceTree))
            return;
        var open = _countryScience.GetScienceTree(completed.scienceTree).allTechs.Where(tech => tech.state == TreeElementState.Unlockable)
            .ToArray();
        if (open.Length == 0)
            return;
        var chosen = open[_random.Between(0, open.Length)];
        chosen.logic!.StartUnlock(turns: 0);
        _notification.TechnologyUnlocked(countryId, chosen);
    }
}
