namespace MapRoom.Economy;

public sealed class AdditionalResourcesStartBonus(IBattle battle) : BaseObject, IBattleStartBonus
{
    public IEnumerator Apply(string parameters)
    {
        battle.userPlayer.availableResources += Json.Parse<AdditionalResourcesParameters>(parameters, "a start bonus").amount;
        yield break;
    }
}
