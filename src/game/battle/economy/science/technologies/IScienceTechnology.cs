namespace MapRoom.Economy;

/// <summary>The state of a technology's research, and its effect.</summary>
public interface IScienceTechnology
{
    /// <summary>Never <see cref="TreeElementState.Unlockable"/>: only the tree knows the prerequisites.</summary>
    TreeElementState state { get; }

    int turnsLeft { get; }

    /// <summary>The turns that the running or last research was given.</summary>
    int duration { get; }

    /// <summary>Its rows are all parameters of one unit type.</summary>
    bool isMilitaryParameters { get; }

    /// <summary>With 0 turns the technology is researched at once.</summary>
    void StartUnlock(int turns);

    /// <summary>One turn of research; true when it is done.</summary>
    bool OnUnlockStep();

    IReadOnlyList<IParameterDetailedInfo> GetParametersInfo();

    void SaveInternalStateTo(BinaryWriter writer);

    void RestoreInternalStateFrom(BinaryReader reader);
}
