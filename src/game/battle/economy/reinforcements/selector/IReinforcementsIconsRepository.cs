namespace MapRoom.Economy;

/// <summary>The pictures of the user's units by type and level.</summary>
public interface IReinforcementsIconsRepository
{
    string GetSmallIcon(TroopsUnitType unitType, int level);

    string GetBigIcon(TroopsUnitType unitType, int level);
}
