using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>
/// The chance of one proposal between the user and a computer player, before bonuses. Each formula logs its terms. A rating of 0
/// gives infinity, which is accepted, or NaN, which is refused.
/// </summary>
internal sealed class ProposalChances(
    int aiId, bool isBetrayed, DiplomacyModifiersConfig modifiers, Sympathies sympathies, CountriesWeights weights,
    ICountriesRelationsProvider relations)
{
    private readonly int _userId = relations.userCountryId;
    private readonly string _name = relations.GetCountryName(aiId);
    private readonly float _user = weights.GetRatingFor(relations.userCountryId);
    private readonly float _ai = weights.GetRatingFor(aiId);
    private readonly float _sympathy = sympathies.Between(aiId, relations.userCountryId);
    private readonly float _despair = modifiers.despairModifier;

    private float userSide => weights.GetAllianceRatingSumFor(_userId);

    private float aiSide => weights.GetAllianceRatingSumFor(aiId);

    private float userEnemies => weights.GetEnemiesRatingSumFor(_userId);

    private float aiEnemies => weights.GetEnemiesRatingSumFor(aiId);

    public float Of(DiplomacyAction action) => action switch
    {
        DiplomacyAction.OfferTruce => Finish(modifiers.truceModifier, "truce"),
        DiplomacyAction.AcceptTruce => FinishFromAI(modifiers.activeTruceModifier, "truce"),
        DiplomacyAction.OfferPeace => Finish(modifiers.peaceModifier, "peace"),
        DiplomacyAction.AcceptPeace => FinishFromAI(modifiers.activePeaceModifier, "peace"),
        DiplomacyAction.OfferAlliance => relations.GetAllianceWith(_userId).isEmpty ? JoinAI(modifiers.allianceModifier) : JoinUser(),
        DiplomacyAction.AcceptAlliance => JoinAI(modifiers.activeAllianceModifier),
        DiplomacyAction.AlliesAcceptNewMember => Admit(),
        DiplomacyAction.AcceptResources => Help("request resources from user", _userId, aiId, income, modifiers.beggarModifier, "beggar"),
        DiplomacyAction.AcceptDivisions => Help("request divisions from user", _userId, aiId, power, modifiers.cowardModifier, "coward"),
        DiplomacyAction.RequestResources => Help("accept give resources to user", aiId, _userId, income, modifiers.helpModifier, "help"),
        DiplomacyAction.RequestDivisions => Help("accept give divisions to user", aiId, _userId, power, modifiers.friendModifier, "friend"),
        _ => 0,
    };

    private (string Name, Func<int, float> Of) income => ("income", weights.GetResourcesIncome);

    private (string Name, Func<int, float> Of) power => ("troops power", weights.GetTroopsPower);

    private static void Explain(string terms) => RelationsLog.Write("Calculations " + terms);

    private float Finish(float modifier, string word)
    {
        if (isBetrayed)
            return Never($"{word} offer", $"accept {word}");
        Explain($"for {word} offer for country {_name}: {DescribeFinish(modifier, word)}");
        return _user / _ai * modifier * _sympathy;
    }

    private float FinishFromAI(float modifier, string word)
    {
        if (isBetrayed)
            return Never($"{word} offer from ai to user", $"make {word}");
        Explain($"for {word} offer from ai to user for country {_name}: {DescribeFinish(modifier, word)}"
            + $"+{aiEnemies}(sum ratings of ai's enemies)/{_ai}*{_despair}(despair modifier)");
        return _user / _ai * modifier * _sympathy + aiEnemies / _ai * _despair;
    }

    private string DescribeFinish(float modifier, string word) =>
        $"{_user}(user's rating)/{_ai}(ai's rating)*{modifier}({word} modifier)*{_sympathy}(sympathy)";

    private float Never(string proposal, string deed)
    {
        Explain($"for {proposal}: user betrayed country {_name} so this country will never {deed} offer.");
        return 0;
    }

    /// <summary>The lone user enters the country's alliance.</summary>
    private float JoinAI(float modifier)
    {
        var sympathy = sympathies.Average(relations.GetAllianceWith(aiId), _userId);
        Explain($"for alliance offer for country {_name} and alone user: {_user}(user's rating)"
            + $"/{aiSide}(sum of ratings of countries in ai's alliance)*{modifier}(modifier)"
            + $"*{sympathy}(average sympathy between user and countries in ai's alliance)"
            + $"+({aiEnemies}(sum ratings of enemies countries of ai's alliance)/{aiSide}"
            + $"-{userEnemies}(sum of ratings of user's enemies)/{_user})*{_despair}(despair modifier)");
        return _user / aiSide * modifier * sympathy + (aiEnemies / aiSide - userEnemies / _user) * _despair;
    }

    /// <summary>The country enters the user's alliance.</summary>
    private float JoinUser()
    {
        Explain($"for alliance offer from not alone user for country {_name}: {userSide}(sum of ratings of countries in user's alliance)"
            + $"/{_ai}(ai's rating)*{modifiers.allianceModifier}(alliance modifier)*{_sympathy}(sympathy between user and a country)"
            + $"+({aiEnemies}(sum ratings of ai's enemies)/{_ai}"
            + $"-{userEnemies}(sum of ratings of user's enemies)/{userSide})*{_despair}(despair modifier)");
        return userSide / _ai * modifiers.allianceModifier * _sympathy + (aiEnemies / _ai - userEnemies / userSide) * _despair;
    }

    /// <summary>The user's allies take the country in.</summary>
    private float Admit()
    {
        var sympathy = sympathies.Average(relations.GetAllianceWith(_userId), aiId);
        Explain($"to accept new member {_name} to alliance by user's allies: {userSide}(sum of ratings of countries in user's alliance)"
            + $"/{_ai}(ai's rating)*{modifiers.allianceAdmissionModifier}(alliance admission modifier)"
            + $"*{sympathy}(average sympathy between ai country and countries in user's alliance)"
            + $"+({userEnemies}(sum of ratings of user's enemies)/{userSide}"
            + $"-{aiEnemies}(sum ratings of ai's enemies)/{_ai})*{_despair}(despair modifier)");
        return sympathy * userSide / _ai * modifiers.allianceAdmissionModifier + (userEnemies / userSide - aiEnemies / _ai) * _despair;
    }

    /// <summary>The more the giver outweighs the taker, in rating and in what is asked for, the likelier the help.</summary>
    private float Help(
        string request, int giverId, int takerId, (string Name, Func<int, float> Of) wealth, float modifier, string modifierName)
    {
        var (giver, taker) = giverId == _userId ? ("user", "ai") : ("ai", "user");
        var giverRating = weights.GetRatingFor(giverId);
        var takerRating = weights.GetRatingFor(takerId);
        var giverWealth = wealth.Of(giverId);
        var takerWealth = wealth.Of(takerId);
        Explain($"for {request} for country {_name}: ({giverRating}({giver}'s rating)/{takerRating}({taker}'s rating)"
            + $"+{giverWealth}({giver}'s {wealth.Name})/{takerWealth}({taker}'s {wealth.Name}))*{modifier}({modifierName} modifier)");
        return modifier * (giverRating / takerRating + giverWealth / takerWealth);
    }
}
