namespace MapRoom.Hud;

public sealed class UnitsReleaseValidator(IReadOnlyList<IReleaseUnitCondition> conditions) : BaseObject, IUnitsReleaseValidator
{
    public void Validate(
        IPlayer unitsOwner, IPlayerArmyTroopsUnit unit, int unitProvinceId, UnitReleaseValidationCompletedDelegate completedCallback)
    {
        Continue(next: 0, passed: true);

        void Continue(int next, bool passed)
        {
            if (passed && next < conditions.Count)
                conditions[next].Check(unitsOwner, unit, unitProvinceId, satisfied => Continue(next + 1, satisfied));
            else
                completedCallback(passed);
        }
    }
}
