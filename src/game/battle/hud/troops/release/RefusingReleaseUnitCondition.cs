namespace MapRoom.Hud;

/// <summary>Base of the conditions that need no confirmation and show a message when they refuse.</summary>
public abstract class RefusingReleaseUnitCondition(IGuiEngine guiEngine, string refusal, params string[] parameters)
    : BaseObject, IReleaseUnitCondition
{
    public void Check(
        IPlayer unitsOwner, IPlayerArmyTroopsUnit unit, int unitProvinceId, ReleaseUnitConditionCheckedDelegate checkedCallback)
    {
        var isSatisfied = Allows(unitsOwner, unit, unitProvinceId);
        if (isSatisfied || unitsOwner.controllerType != PlayerControllerType.Manual)
            checkedCallback(isSatisfied);
        else
            guiEngine.ShowMessageDialog(refusal, localizeMessage: true, () => checkedCallback(satisfied: false), parameters);
    }

    protected abstract bool Allows(IPlayer owner, IPlayerArmyTroopsUnit unit, int provinceId);
}
