using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>The user does whatever the window allows, at random, while the computer players wage their wars and negotiate.</summary>
public sealed class RandomDiplomacyTests
{
    private const int ActionsInTurn = 10, AttemptsInBattle = 200, KindsOfAction = 9;

    private readonly Dictionary<DiplomacyAction, int> _done = [];

    private int DoneTotal => _done.Values.Sum();

    [Theory]
    [InlineData("Europe1939", EuropeNation.France, 200)]
    [InlineData("Europe1941", EuropeNation.Germany, 200)]
    public void Relations_and_armies_stay_sound(string scenario, int userId, int actionsTotal)
    {
        for (var seed = 1; DoneTotal < actionsTotal; seed++)
            Play(scenario, userId, seed);

        Assert.Equal(KindsOfAction, _done.Count);
    }

    /// <summary>A user who declares war this often soon has nobody to talk to, so a battle is short.</summary>
    private void Play(string scenario, int userId, int seed)
    {
        using var battle = new EuropeBattle(userId, seed, scenario, withComputerPlayers: true, plan =>
        {
            plan.Layers |= BattleLayers.ComputersDiplomacy;
            _ = new Negotiator(plan) { MoreClicks = 2 };
        });
        var random = new EngineRandom(seed);
        for (var attempt = 0; attempt < AttemptsInBattle && !battle.Battle.userPlayer.isDestroyed; attempt++)
        {
            Refresh(battle);
            ActAtRandom(battle, random);
            if (random.Between(0, ActionsInTurn) == 0)
                EndTurn(battle, random);
            BattleInvariants.Check(battle);
        }
    }

    /// <summary>Without this the user would sit idle most of the time.</summary>
    private static void Refresh(EuropeBattle battle)
    {
        battle.Get<IUserDiplomacyPointsProvider>().currentDiplomacyPoints += 15;
        battle.Battle.userPlayer.readiness = 90;
    }

    /// <summary>Some offers are left waiting, so that the next actions meet pending enemies and stale offers.</summary>
    private static void EndTurn(EuropeBattle battle, EngineRandom random)
    {
        battle.LetOthersPlay();
        var offers = battle.Get<IDiplomacyAIOfferModel>();
        for (offers.CancelNotValidOffers(); offers.totalOffersAmount > 0 && random.Between(0, 4) > 0; offers.CancelNotValidOffers())
            if (random.boolean && offers.GetInfoFor(0).isAcceptAvailable)
                offers.AcceptOffer(0);
            else
                offers.RefuseOffer(0);
    }

    /// <summary>The rarest of the possible kinds is taken, and none may run far ahead of its share.</summary>
    private void ActAtRandom(EuropeBattle battle, EngineRandom random)
    {
        var model = battle.Get<IDiplomacyModel>();
        var tab = random.boolean ? DiplomacyInfoType.All : (DiplomacyInfoType)random.Between(0, Enum.GetValues<DiplomacyInfoType>().Length);
        var targets = FindTargets(model, tab).MinBy(kind => _done.GetValueOrDefault(kind.Key));
        if (targets == null || _done.GetValueOrDefault(targets.Key) > 1 + DoneTotal / (KindsOfAction - 1))
            return;
        var pointsBefore = model.currentDiplomacyPoints;
        Assert.InRange(battle.Perform(targets.Key, targets.ElementAt(random.Between(0, targets.Count()))).Count, 0, 1);
        Assert.InRange(model.currentDiplomacyPoints, 0, pointsBefore);
        _done[targets.Key] = _done.GetValueOrDefault(targets.Key) + 1;
    }

    private static ILookup<DiplomacyAction, int> FindTargets(IDiplomacyModel model, DiplomacyInfoType tab) => model.GetCountriesInfoFor(tab)
        .SelectMany(country => model.GetActionsInfoFor(tab, country.countryId), (country, action) => (country.countryId, action))
        .Where(choice => choice.action is { isEnoughDiplomacyPoints: true, blockTurns: < 0 })
        .ToLookup(choice => choice.action.actionType, choice => choice.countryId);
}
