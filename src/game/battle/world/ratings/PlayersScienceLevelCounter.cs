using MapRoom.Economy;

namespace MapRoom.World;

public sealed class PlayersScienceLevelCounter(IScienceRepository scienceRepository) : BaseObject, IPlayersScienceLevelCounter
{
    private static readonly int TreesTotal = Enum.GetValues<ScienceTreeType>().Length;

    public float GetScienceLevelFor(IPlayer player) =>
        scienceRepository.GetScienceFor(player.country.id).currentCompletedResearchesCount / (float)TreesTotal;
}
