/*
 * Checks which countries approach the user, country 2, with truces, alliances, peace or requests
 * for help. Each test sets up a world from a string, stubs what the action asks of its helpers,
 * and runs one action. The offer actions draw one candidate per Perform, so DrawEach repeats them
 * until the candidates have all been drawn; the request actions are performed directly and leave
 * the asking country in pendingRequestCountryId.
 */
using MapRoom.Tests.Kit;
using static MapRoom.Diplomacy.CountriesRelations;

namespace MapRoom.Tests.Battle;

public sealed class WhoAsksTheUserTests
{
    private readonly Stub<IDiplomacyBlocksProvider> _blocks = new();

    [Fact]
    public void A_truce_is_offered_by_enemies_who_are_not_in_truce_refused_or_betrayed()
    {
        var it = new DiplomacyAiFixture("2 3+4 5+6+7; 2-3; 2-5", new TruceParameters(2, 3, 5));
        // Each enemy but 4 and 7 is ruled out by one cause: 3 is in truce, 5 is blocked and 6 was
        // betrayed by the user. The durations 7 and 9 go to 4 and 7 in the order drawn.
        _blocks.Do(nameof(IDiplomacyBlocksProvider.IsOfferBlocked), (int from, int to, CountriesRelations offer) =>
            (from, to, offer) == (5, 2, CountriesRelations.Truce));
        it.Calculator.Do(nameof(IDiplomacyAICalculator.IsCountryBetrayedUser), (int traitor, int victim) => (traitor, victim) == (2, 6));
        var durations = new DiplomacyActionsDurationsProvider(it.Dice.Then(7, 9));

        var offers = DrawEach(it, new AITruceOfferToUserAction(it.Relations, it.Calculator.Object, _blocks.Object, durations));

        Assert.Equal([new DiplomacyAIOffer(CountriesRelations.Truce, 4, 7), new DiplomacyAIOffer(CountriesRelations.Truce, 7, 9)], offers);
    }

    /// <summary>
    /// A great user misses only 7, its enemy. A second-ranked user misses 3, the hegemon. A hegemon
    /// user misses 4 and 5 for their ranks, and 6 and 7 because they are allies of each other.
    /// </summary>
    [Theory]
    [InlineData("2 3 4 5 6 7; 2-7", PlayerRankType.GreatCountry, 3, 4, 5, 6)]
    [InlineData("2 3 4 5 6 7", PlayerRankType.SubGegemon, 4, 5, 6, 7)]
    [InlineData("2 3 4 5 6+7", PlayerRankType.Gegemon, 3)]
    [InlineData("2+7 3 4 5 6", PlayerRankType.Common)]
    public void An_alliance_is_offered_to_a_lone_user_by_lone_neutrals_who_are_no_rivals(string start, PlayerRankType rank,
        params int[] offering)
    {
        var it = new DiplomacyAiFixture(start)
        {
            RankOf = { [2] = rank, [3] = PlayerRankType.Gegemon, [4] = PlayerRankType.SubGegemon, [5] = PlayerRankType.GreatCountry },
        };

        var offers = DrawEach(it, new AIAllyOfferToUserAction(it.Relations, it.Calculator.Object, _blocks.Object, it.Ranks));

        Assert.Equal(offering, offers.Select(offer => offer.offerCountryId));
    }

    [Theory]
    [InlineData("2 3 4 5 6 7; 2-3", "23", true)]
    [InlineData("2 3+4 5 6 7; 2-3", "23", false)]
    [InlineData("2 3+4 5 6 7; 2-3", "23 24", true)]
    [InlineData("2+4 3 5 6 7; 2-3", "23", false)]
    [InlineData("2+4 3 5 6 7; 2-3", "23 43", true)]
    [InlineData("2+4 3+5 6 7; 2-3", "23 25 43 45", false)]
    public void Peace_is_offered_when_one_side_is_alone_and_in_truce_with_all_of_the_other(string start, string truces, bool isOffered)
    {
        // Subtracting the character 0 turns the pair 43 into countries 4 and 3, so ids must be
        // single digits.
        var it = new DiplomacyAiFixture(start, [.. truces.Split(' ').Select(pair => new TruceParameters(pair[0] - '0', pair[1] - '0', 5))]);

        var offers = DrawEach(it, new AINeutralOfferToUserAction(it.Relations, it.Calculator.Object, _blocks.Object));

        Assert.Equal(isOffered, offers.Contains(new DiplomacyAIOffer(Neutral, 3, 0)));
    }

    [Fact]
    public void The_weakest_ally_asks_first_and_a_request_lapses_with_its_turn()
    {
        var it = new DiplomacyAiFixture("2+3+4 5 6 7") { RatingOf = { [4] = 50 } };
        var request = new AIResourcesRequestAction(it.Relations, it.Calculator.Object);
        request.Perform();
        Assert.Equal(4, request.pendingRequestCountryId);
        it.RollsSucceed = false;

        request.Perform();

        Assert.Equal(-1, request.pendingRequestCountryId);
        // The first Perform stops at 4, who succeeds. In the second both fail, 4 before 3, and the
        // old request is cleared to -1.
        Assert.Equal(["4", "4", "3"], it.Rolls);
    }

    [Fact]
    public void Only_an_ally_who_fights_has_room_and_borders_on_the_users_divisions_rolls_for_them()
    {
        var it = new DiplomacyAiFixture("2+3+4+5+6 7; 2-7");
        it.Calculator.Do(nameof(IDiplomacyAICalculator.IsCountryHasEnemyAtWar), (int id) => id != 3);
        // 4 has no room, 5 has no divisions to ask for and 3 has no enemy, which leaves 6. Its
        // entry holds an empty list, so the presence of an entry is enough.
        var lending = new Stub<IDivisionsLendingOperation>()
            .Do(nameof(IDivisionsLendingOperation.GetEmptySlots), (int id) => id == 4 ? 0 : 1)
            .Do(nameof(IDivisionsLendingOperation.GetAvailableDivisionsToLend),
                (int id) => id == 5 ? [] : new Dictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> { [1] = [] });
        var request = new AIDivisionRequestAction(it.Relations, it.Calculator.Object, lending.Object);

        request.Perform();

        Assert.Equal(6, request.pendingRequestCountryId);
        Assert.Equal(["6"], it.Rolls);
    }

    /// <summary>Lets every candidate be drawn once.</summary>
    private static List<IDiplomacyAIOffer> DrawEach(DiplomacyAiFixture it, AIOfferToUserAction action)
    {
        var offers = DiplomacyAiFixture.OffersOf(action);
        var drawn = 0;
        // One candidate is assumed until the first draw reports the real count. With two to choose
        // from, index 0 raises the count to 2, index 1 draws the second and the loop ends. If
        // nothing is drawn, the action runs once. The candidates must stay the same between calls.
        var candidates = 1;
        it.Calculator.Do(nameof(IDiplomacyAICalculator.GetRandomBetween), (int _, int count) =>
        {
            candidates = count;
            return drawn;
        });
        for (; drawn < candidates; drawn++)
            action.Perform();
        return offers;
    }
}
