/*
 * Plays three turns of a real battle in which the user lends divisions to allies, and checks the
 * flags shown on the map after the others have moved. LendAll needs the user's turn, LetOthersMove
 * ends it, and FindForeignFlags compares each visible flag with the owner that MapFront gives.
 * HurryOn then brings the game back to the user for the next round.
 */
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class FlagsTests : IDisposable
{
    private readonly TestedGame _game = new(battle: new BattleStart("Europe1944", EuropeNation.Germany));

    private IBattle Battle => _game.Get<IBattle>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Lent_divisions_that_come_home_do_not_tell_the_outcome_of_fights_that_are_still_to_be_shown()
    {
        _game.WaitForBattle();
        var returns = 0;
        // Without a count of returns the test could pass although no lent division ever came home.
        _game.Get<ILendedDivisionsDistributor>().OnDivisionsReturned += (_, _, _) => returns++;
        var foreign = new List<string>();
        for (var turn = 1; turn <= 3; turn++)
        {
            LendAll();
            _game.LetOthersMove();
            // Looks before HurryOn runs. AddRange reads the lazy sequence right here, so the flags
            // are those of this moment.
            foreign.AddRange(FindForeignFlags());
            _game.WaitUntil(_game.HurryOn, "the player can move", seconds: 120);
        }
        Assert.Empty(foreign);
        Assert.True(returns > 0);
    }

    /// <summary>For a turn, to every ally, as many as it has room for.</summary>
    private void LendAll()
    {
        var lending = _game.Get<ILendedDivisionsDistributor>();
        var alliance = _game.Get<ICountriesRelationsProvider>().GetAllianceWith(EuropeNation.Germany);
        // A group goes only if the whole of it fits: three units are skipped when two slots are
        // empty. The slots are asked for again before each group, because an earlier one may have
        // filled them.
        foreach (var allyId in alliance.allianceParticipants)
            if (allyId != EuropeNation.Germany)
                foreach (var (province, units) in lending.GetAvailableDivisionsToLend(EuropeNation.Germany, allyId))
                    if (units.Count <= lending.GetEmptySlots(allyId))
                        lending.PlaceLendedDivisions(Battle.GetPlayer(allyId)!, Battle.userPlayer, province, units, lendingDuration: 1);
    }

    private IEnumerable<string> FindForeignFlags()
    {
        var (front, countries) = (_game.Get<MapFront>(), _game.Get<ICountriesRepository>());
        // Items without a visible panel or a flag are passed over. If the owner has no country,
        // the expected flag is null and a shown flag counts as foreign.
        foreach (var item in _game.Get<BattleWorldView>().troopsItems)
            if (item.infoPanel is { isVisible: true, flag: { } flag }
                && flag != countries.GetCountryBy(front.GetOwner(item.provinceId))?.GetFlag(CountryFlag.Ordinary))
                yield return $"{flag} over {item.provinceId}";
    }
}
