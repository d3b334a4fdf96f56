namespace MapRoom.World;

/// <summary>The parameter type of queries that have no parameters.</summary>
public interface IEmptyBonusParameters;
