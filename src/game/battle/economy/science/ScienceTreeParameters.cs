/*
 * Pairs a tree's type with the records of its technologies.
 */
namespace MapRoom.Economy;

public sealed record ScienceTreeParameters(ScienceTreeType type, TechnologyParameters[] techs);
