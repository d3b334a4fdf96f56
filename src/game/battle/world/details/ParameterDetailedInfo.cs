/*
 * Pairs a parameter's name with its value; as a record, it compares by both texts.
 */
namespace MapRoom.World;

public sealed record ParameterDetailedInfo(string parameterName, string parameterValue) : IParameterDetailedInfo;
