namespace MapRoom.Economy;

public interface IScienceTree
{
    /// <summary>Prerequisites come before the technologies that need them.</summary>
    IReadOnlyList<IScienceTechnologyInfo> allTechs { get; }

    IScienceTechnologyInfo GetTechnologyWith(int index);
}
