namespace MapRoom.Commands;

/// <summary>Commands against foreign provinces. The user may have to start a war first.</summary>
public abstract class TroopsAttackCommandFactory(IPlayer userPlayer, IBattle battle)
    : BattleCommandFactoryBase(userPlayer, battle), IUserAttackEventProvider
{
    public event UserAttackedProvinceDelegate? OnUserAttackedProvince;

    public override void WarnUserAboutDanger(int destinationProvinceId, CommandWarningClosedDelegate closedCallback)
    {
        if (OnUserAttackedProvince is { } warn)
            warn(destinationProvinceId, closedCallback);
        else
            closedCallback(ignored: false);
    }

    protected virtual bool IsAttackable(int provinceId) =>
        battle.CanCountriesAttackEachOther(userPlayer.country.id, battle.GetProvinceOwnerId(provinceId));
}
