using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>The first technology of a tree that the country may start and can pay.</summary>
internal sealed class SciencePaidEntity(ScienceTreeType scienceTree, IScienceRepository scienceRepository) : BaseObject, IAiPaidEntity
{
    public bool Purchase(IPlayer player)
    {
        var science = scienceRepository.GetScienceFor(player.country.id);
        if (science.canStartTechnologiesAmount <= 0 || FindTechnology(science, player) is not { } technology)
            return false;
        science.StartResearch(scienceTree, technology.index);
        player.availableResources -= technology.price;
        if (Log.IsDetailed)
            Log.Line($"Activate {scienceTree}.");
        return true;
    }

    private IScienceTechnologyInfo? FindTechnology(ICountryScience science, IPlayer player)
    {
        foreach (var technology in science.GetScienceTree(scienceTree).allTechs)
            if (technology is { isBlockedInScenario: false, state: TreeElementState.Unlockable }
                && technology.price <= player.availableResources)
                return technology;
        return null;
    }
}
