/*
 * Advances the research of the countries when a battle turn starts.
 */
namespace MapRoom.Economy;

public sealed class ScienceProgressAction(IScienceRepository scienceRepository) : BaseObject, IBattleTurnStartAction
{
    public void Perform() => scienceRepository.IncreaseScienceProgress();
}
