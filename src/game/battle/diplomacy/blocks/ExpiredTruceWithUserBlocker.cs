namespace MapRoom.Diplomacy;

/// <summary>A country whose truce with the user has run out does not offer him the next one at once.</summary>
public sealed class ExpiredTruceWithUserBlocker : BaseObject
{
    private readonly IDiplomacyBlocksProvider _blocks;
    private readonly int _userCountryId;

    public ExpiredTruceWithUserBlocker(
        ITruceExpirationAction truceExpirationAction, IDiplomacyBlocksProvider diplomacyBlocksProvider, IPlayer userPlayer)
    {
        (_blocks, _userCountryId) = (diplomacyBlocksProvider, userPlayer.country.id);
        truceExpirationAction.OnTruceExpired += TruceExpired;
    }

    private void TruceExpired(int countryId1, int countryId2)
    {
        if (countryId1 == _userCountryId)
            _blocks.StartDiplomacyBlock(countryId2, _userCountryId, CountriesRelations.Truce);
        else if (countryId2 == _userCountryId)
            _blocks.StartDiplomacyBlock(countryId1, _userCountryId, CountriesRelations.Truce);
    }
}
