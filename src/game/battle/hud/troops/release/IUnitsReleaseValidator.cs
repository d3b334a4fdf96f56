namespace MapRoom.Hud;

public delegate void UnitReleaseValidationCompletedDelegate(bool passed);

public interface IUnitsReleaseValidator
{
    /// <summary>Checks the conditions in binding order, stops at the first refusal and calls back once.</summary>
    void Validate(
        IPlayer unitsOwner, IPlayerArmyTroopsUnit unit, int unitProvinceId, UnitReleaseValidationCompletedDelegate completedCallback);
}
