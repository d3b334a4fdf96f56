namespace MapRoom.Diplomacy;

public delegate void LendingOperationPerformed(bool success);

/// <summary>The user lends divisions to an ally: he chooses them, and they cross the border. Paying is the caller's business.</summary>
public interface IDivisionsLendingOperation
{
    /// <summary>Reports false when the user cancels.</summary>
    void Perform(IPlayer allyPlayer, IReadOnlyDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> availableProvinces, int totalEmptySlots,
        LendingOperationPerformed performedCallback);

    /// <summary>By the user's province; without the units that he has borrowed himself.</summary>
    IReadOnlyDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> GetAvailableDivisionsToLend(int allyCountryId);

    int GetEmptySlots(int allyCountryId);
}
