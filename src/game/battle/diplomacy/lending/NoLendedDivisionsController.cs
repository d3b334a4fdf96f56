namespace MapRoom.Diplomacy;

/// <summary>Nobody lends anything.</summary>
public sealed class NoLendedDivisionsController : BaseObject, ILendedDivisionsController
{
    public bool IsLended(int unitId) => false;
}
