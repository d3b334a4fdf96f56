namespace MapRoom.Economy;

public interface ILandingTroopsAttackCommandFactory
{
    /// <summary>Queues an attack of the acting player by units that stand nowhere on the map.</summary>
    void CreateAttackMove(int destinationProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units);
}
