namespace MapRoom.Hud;

public delegate void UnitReleaseValidationCompletedDelegate(bool passed);

public interface IUnitsReleaseValidator
{
    /// <summary>Checks the conditions in binding order up to the first refusal, and answers once.</summary>
    void Validate(
        IPlayer unitsOwner, IPlayerArmyTroopsUnit unit, int unitProvinceId, UnitReleaseValidationCompletedDelegate completedCallback);
}
