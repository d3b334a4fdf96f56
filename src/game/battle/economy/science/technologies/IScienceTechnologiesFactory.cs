/*
 * Creates the logic of a technology from its parameters.
 */
namespace MapRoom.Economy;

public interface IScienceTechnologiesFactory
{
    IScienceTechnology CreateTechnology(ITechnologyParameters parameters);
}
