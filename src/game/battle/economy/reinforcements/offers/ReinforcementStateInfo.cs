namespace MapRoom.Economy;

internal sealed class ReinforcementStateInfo(IReinforcements offer, string name, int level) : BaseObject, IReinforcementStateInfo
{
    public string reinforcementsId => offer.id;

    public ReinforcementsType reinforcementsType => offer.type;

    public TroopsUnitType unitsType => offer.unitsType;

    public string unitsName => name;

    public int unitsLevel => level;

    public int unitsTotal => offer.unitsTotal;

    public int hirePrice => offer.hirePrice;

    public int turnsTillUnlock => offer.turnsTillUnlock;

    public bool isBlocked => offer.blockedCount > 0;
}
