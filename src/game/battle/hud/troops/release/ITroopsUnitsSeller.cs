namespace MapRoom.Hud;

public interface ITroopsUnitsSeller
{
    /// <summary>Disbands one of the user's units for resources; calls back only when it has happened.</summary>
    void SellUnit(int unitId, TroopsUnitReleasedDelegate? soldCallback);
}
