namespace MapRoom.Diplomacy;

public interface IMaxDiplomacyPointsProvider
{
    int maxDiplomacyPoints { get; }
}
