namespace MapRoom.Diplomacy;

public delegate void LendedDivisionsSentDelegate();

/// <summary>The divisions that countries have lent to each other.</summary>
public interface ILendedDivisionsController
{
    /// <summary>Raised for every new lease, also for a restored one.</summary>
    event LendedDivisionsSentDelegate OnLendedDivisionsSent;

    bool IsLended(int unitId);

    void SaveInternalStateTo(BinaryWriter writer);

    /// <summary>The armies have to be restored first.</summary>
    void RestoreInternalStateFrom(BinaryReader reader);
}
