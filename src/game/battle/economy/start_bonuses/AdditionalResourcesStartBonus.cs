namespace MapRoom.Economy;

public sealed class AdditionalResourcesStartBonus(IBattle battle) : BaseObject, IBattleStartBonus
{
    public IEnumerator Apply(string parameters)
    {
        battle.userPlayer.availableResources += StartBonusInitializer.Read<AdditionalResourcesParameters>(parameters).amount;
        yield break;
    }
}
