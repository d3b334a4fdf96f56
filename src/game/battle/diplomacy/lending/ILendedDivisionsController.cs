namespace MapRoom.Diplomacy;

/// <summary>The divisions that countries have lent to each other.</summary>
public interface ILendedDivisionsController
{
    bool IsLended(int unitId);
}
