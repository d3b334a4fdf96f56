namespace MapRoom.Diplomacy;

public delegate void DiplomacyPointsAmountChanged(int currenDiplomacyPoints, int maxDiplomacyPoints);

/// <summary>The currency of diplomacy. Only the user has it.</summary>
public interface IUserDiplomacyPointsProvider
{
    /// <summary>Raised by every write, also by one that changes nothing.</summary>
    event DiplomacyPointsAmountChanged OnDiplomacyPointsAmountChanged;

    /// <summary>What is written is clamped between 0 and the maximum.</summary>
    int currentDiplomacyPoints { get; set; }

    int maxDiplomacyPoints { get; }

    /// <summary>Loading installs the scenario's limit, so call this only afterwards.</summary>
    void ChangeMaxDiplomacyPointsProvider(IMaxDiplomacyPointsProvider maxPointsProvider);
}
