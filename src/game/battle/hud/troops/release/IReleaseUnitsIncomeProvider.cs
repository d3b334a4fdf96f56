namespace MapRoom.Hud;

public interface IReleaseUnitsIncomeProvider
{
    /// <summary>The resources that a disbanded unit returns.</summary>
    int GetIncomeFor(TroopsUnitType unitType);
}
