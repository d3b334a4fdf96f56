using MapRoom.Tests.Kit;
using static MapRoom.Diplomacy.CountriesRelations;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class UprisingsOnMapTests
{
    private const string Offers = nameof(DiplomacyOfferWidget);

    /// <summary>The truce only serves to let the ally strike from within a turn-start action.</summary>
    [Theory]
    [InlineData("refuseButton")]
    [InlineData("acceptButton")]
    public void An_answer_to_an_ally_does_not_hide_the_uprising_behind_it(string answer)
    {
        using var game = QuietBattle.Begin(new Store(), new BattleStart("Europe1939", France));
        var relations = game.Get<ICountriesRelationsProvider>();
        relations.ChangeRelations(France, Germany, CountriesRelations.Truce, turns: 1);
        game.Get<ITruceExpirationAction>().OnTruceExpired += (_, _) => relations.ChangeRelations(UnitedKingdom, Turkey, Enemy, -1);
        var user = game.Get<IBattle>().userPlayer;
        var home = user.GetAllProvinces("land")[12];
        user.army.RemoveTroopsFrom(home);
        var units = game.Get<ITroopsUnitsFactory>();
        var rebel = units.CreateUnit(TroopsUnitType.Infantry, units.guerrillaCountryId, forUserPlayer: false)!;
        game.Get<IGuerrillaUpsiringCommandApplicator>().AddAttackCommand(home, [rebel]);
        game.LetOthersMove();

        game.PlayBackUntil(Offers);
        game.Click($"{Offers}/{answer}");
        game.WaitForUser();
        game.Pass(10);

        Assert.Equal(units.guerrillaCountryId, game.Get<IBattle>().GetProvinceOwnerId(home));
        Assert.Equal(units.guerrillaCountryId, game.Get<MapFront>().GetOwner(home));
    }
}
