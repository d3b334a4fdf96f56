using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>The user does whatever the window allows, at random, while the computer players wage their wars.</summary>
public sealed class RandomDiplomacyTests
{
    private const int ActionsInTurn = 25;

    [Theory]
    [InlineData(EuropeNation.France, 1, 500)]
    [InlineData(EuropeNation.Germany, 2, 500)]
    public void Relations_and_armies_stay_sound(int userId, int seed, int actionsTotal)
    {
        using var battle = new EuropeBattle(
            userId, seed, withComputerPlayers: true, change: plan => _ = new Negotiator(plan) { MoreClicks = 2 });
        var random = new EngineRandom(seed);
        var done = new List<DiplomacyAction>();
        while (done.Count < actionsTotal && !battle.Battle.userPlayer.isDestroyed)
        {
            Refresh(battle);
            done.AddRange(ActAtRandom(battle, random));
            CheckRelations(battle);
            BattleInvariants.Check(battle);
            if (random.Between(0, ActionsInTurn) == 0)
                battle.LetOthersPlay();
        }
        Assert.Superset(new HashSet<DiplomacyAction> { DiplomacyAction.OfferAlliance, DiplomacyAction.OfferDivisions }, done.ToHashSet());
    }

    /// <summary>Without this the user would sit idle most of the time.</summary>
    private static void Refresh(EuropeBattle battle)
    {
        battle.Get<IUserDiplomacyPointsProvider>().currentDiplomacyPoints += 8;
        battle.Battle.userPlayer.readiness = 90;
    }

    private static DiplomacyAction[] ActAtRandom(EuropeBattle battle, EngineRandom random)
    {
        var model = battle.Get<IDiplomacyModel>();
        var tab = (DiplomacyInfoType)random.Between(0, Enum.GetValues<DiplomacyInfoType>().Length);
        var choices = model.GetCountriesInfoFor(tab).SelectMany(country => model.GetActionsInfoFor(tab, country.countryId)
            .Where(action => action is { isEnoughDiplomacyPoints: true, blockTurns: < 0 } && IsWanted(action.actionType, random))
            .Select(action => (action.actionType, country.countryId))).ToList();
        if (choices.Count == 0)
            return [];
        var (type, countryId) = choices[random.Between(0, choices.Count)];
        var pointsBefore = model.currentDiplomacyPoints;
        Assert.InRange(battle.Perform(type, countryId).Count, 0, 1);
        Assert.InRange(model.currentDiplomacyPoints, 0, pointsBefore);
        return [type];
    }

    /// <summary>Wars and exits always succeed; as often as the rest they would soon leave nobody to talk to.</summary>
    private static bool IsWanted(DiplomacyAction action, EngineRandom random) =>
        action is not (DiplomacyAction.StartWar or DiplomacyAction.LeaveAlliance) || random.Between(0, 40) == 0;

    private static void CheckRelations(EuropeBattle battle)
    {
        var countries = battle.Get<ICountriesRelationsProvider>().allCountriesDiplomacies.ToList();
        var alliances = countries.Select(country => country.alliance).Distinct().ToList();
        Assert.Equal(countries.Select(country => country.countryId).Order(),
            alliances.SelectMany(alliance => alliance.allianceParticipants).Order());
        foreach (var one in countries)
            foreach (var other in countries)
            {
                var isWar = one.alliance.IsInWarWith(other.alliance);
                if (one.GetRelationTo(other) != other.GetRelationTo(one)
                    || (isWar ? one.alliance == other.alliance : one.IsInTruceWith(other.countryId)))
                    Assert.Fail($"The relations of the countries {one.countryId} and {other.countryId} contradict each other");
            }
    }
}
