namespace MapRoom.Diplomacy;

public delegate void DivisionsLended(
    IReadOnlyList<IPlayerArmyTroopsUnit> divisions, int currentOwnerId, int realOwnerId, int lendingDuration);

/// <summary>The old owner is the borrower; the provinces are those that received the units.</summary>
public delegate void LendedDivisionsReturned(IPlayer oldOwner, IPlayer realOwner, IEnumerable<int> provinces);

public delegate void LendedTroopsChangedDelegate(int provinceId);

/// <summary>Moves lent divisions between the armies of two allies.</summary>
public interface ILendedDivisionsDistributor
{
    event DivisionsLended OnDivisionsLended;

    /// <summary>Not raised by a return that moved nothing.</summary>
    event LendedDivisionsReturned OnDivisionsReturned;

    /// <summary>Lent units have left a province or arrived there.</summary>
    event LendedTroopsChangedDelegate OnProvinceTroopsChanged;

    /// <summary>Returns the provinces that received units. The borrower must have room for all: see <see cref="GetEmptySlots"/>.</summary>
    IReadOnlyList<int> PlaceLendedDivisions(
        IPlayer newOwner, IPlayer realOwner, int selectedProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> chosenDivisions,
        int lendingDuration);

    /// <summary>Moves the units that the borrower still holds, as far as the lender has room for them.</summary>
    void ReturnLendedDivisions(IPlayer realOwner, IPlayer oldOwner, IReadOnlyList<IPlayerArmyTroopsUnit> divisions);

    /// <summary>Idle infantry and armour in the lender's provinces that border the borrower. Borrowed units are among them.</summary>
    IReadOnlyDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> GetAvailableDivisionsToLend(int realOwnerId, int newOwnerId);

    /// <summary>The free places for land units in the provinces where the country has or had troops.</summary>
    int GetEmptySlots(int countryId);
}
