namespace MapRoom.Hud;

public delegate void ReleaseUnitConditionCheckedDelegate(bool satisfied);

/// <summary>One thing that must hold before a unit is disbanded.</summary>
public interface IReleaseUnitCondition
{
    /// <summary>Calls back at once, or after the user has closed its dialog.</summary>
    void Check(IPlayer unitsOwner, IPlayerArmyTroopsUnit unit, int unitProvinceId, ReleaseUnitConditionCheckedDelegate checkedCallback);
}
