namespace MapRoom.World;

public interface IInitialIncomeConfig
{
    /// <summary>The resources with which a country starts the battle.</summary>
    int GetInitialIncomeBy(int countryId);
}
