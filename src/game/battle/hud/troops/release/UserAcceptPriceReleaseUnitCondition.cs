namespace MapRoom.Hud;

public sealed class UserAcceptPriceReleaseUnitCondition(IReleaseUnitsIncomeProvider incomeProvider, IGuiEngine guiEngine)
    : BaseObject, IReleaseUnitCondition
{
    public void Check(
        IPlayer unitsOwner, IPlayerArmyTroopsUnit unit, int unitProvinceId, ReleaseUnitConditionCheckedDelegate checkedCallback)
    {
        var income = incomeProvider.GetIncomeFor(unit.type).ToText();
        if (unitsOwner.controllerType == PlayerControllerType.Manual)
            guiEngine.ShowQuestionDialog("battle/ID_CONFIRM_UNIT_RELEASE", localizeQuestion: true, checkedCallback.Invoke, income);
        else
            checkedCallback(satisfied: true);
    }
}
