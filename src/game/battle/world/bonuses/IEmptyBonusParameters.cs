namespace MapRoom.World;

/// <summary>The parameters' type of questions without parameters.</summary>
public interface IEmptyBonusParameters;
