using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>Four moves a turn that reshape the alliances around the two strongest countries. Nobody is asked but the user.</summary>
public sealed class AIToGegemonActions(
    IRandom random, ICountriesRelationsProvider relations, IPlayersRankCounter ranks, IDiplomacyAICalculator calculator)
    : BaseObject, IAIToGegemonActions, IBattleTurnStartAction, IAIDiplomacyOfferCreateAction
{
    /// <summary>By this share the sub-hegemon's alliance must outweigh the hegemon's.</summary>
    private const float PERCENT_TO_START_WAR_TO_GEGEMON = 0.5f;

    private static readonly MoveLog Leaving = new("Subhegemon and great countries leaving hegemon's alliance");
    private static readonly MoveLog Challenge = new("Subhegemon start war with overpowered hegemon");
    private static readonly MoveLog Courting = new("Subhegemon offer alliance to great country");
    private static readonly MoveLog Joining = new("Alone country join to max sympathy alliance");

    public event DiplomacyAIOfferCreated? OnOfferCreated;

    public bool countryLeftGegemonAlliance { get; private set; }

    private int userId => relations.userCountryId;

    public void Perform()
    {
        var hegemon = ranks.GetGegemonId();
        var subHegemon = ranks.GetSubGegemonId();
        countryLeftGegemonAlliance = TryCountryLeaveGegemonAlliance(hegemon);
        TryStartWarToGegemon(hegemon, subHegemon);
        TryStartAllySubgegemonToGreatCountry(subHegemon);
        TrySingleCountriesStartAlly();
    }

    private bool TryCountryLeaveGegemonAlliance(int hegemon)
    {
        if (hegemon == RelationsQuestions.NoCountry)
            return Leaving.Failed("There is no hegemon now.");
        if (!TossCoin())
            return Leaving.Failed("Random didnt't work. Nobody leaving hegemon alliance on current turn.");
        var rivals = relations.GetAlliesOf(hegemon)
            .FindAll(ally => ally != userId && ranks.GetRankFor(ally) is PlayerRankType.GreatCountry or PlayerRankType.SubGegemon);
        if (rivals.Count == 0)
            return Leaving.Failed("There is no great countries and subhegemon in hegemon's alliance.");
        var leaver = random.OneOf(rivals);
        relations.ExitAlliance(leaver);
        return Leaving.Succeeded($"Country {Name(leaver)} left hegemon's alliance. Hegemon is {Name(hegemon)}");
    }

    private bool TryStartWarToGegemon(int hegemon, int subHegemon)
    {
        if (hegemon == RelationsQuestions.NoCountry)
            return Challenge.Failed("There is no hegemon now.");
        if (!IsComputer(subHegemon, Challenge))
            return false;
        var pair = $"Hegemon {Name(hegemon)} and subhegemon {Name(subHegemon)}";
        return relations.Between(hegemon, subHegemon) switch
        {
            CountriesRelations.Ally =>
                Challenge.Failed($"{pair} is in the same alliance with index {relations.GetAllianceWith(hegemon).index}."),
            CountriesRelations.Enemy or CountriesRelations.WaitingNeutral => Challenge.Failed($"{pair} are already in war."),
            _ => StartWarIfStronger(hegemon, subHegemon),
        };
    }

    private bool StartWarIfStronger(int hegemon, int subHegemon)
    {
        var defenders = calculator.GetAllianceRatingSumFor(hegemon);
        var attackers = calculator.GetAllianceRatingSumFor(subHegemon);
        var weights = $"hegemon {Name(hegemon)} alliance rating is {defenders} "
            + $"and subhegemon {Name(subHegemon)} alliance rating is {attackers}.";
        if (attackers / defenders - 1 <= PERCENT_TO_START_WAR_TO_GEGEMON)
            return Challenge.Failed("Rating conditions aren't performed: " + weights);
        relations.ChangeRelations(subHegemon, hegemon, CountriesRelations.Enemy, RelationsQuestions.NoLimit);
        return Challenge.Succeeded("Rating conditions are performed: " + weights);
    }

    private bool TryStartAllySubgegemonToGreatCountry(int subHegemon)
    {
        if (!IsComputer(subHegemon, Courting))
            return false;
        var partners = ranks.GetGreatCountriesIds()
            .Where(id => relations.Between(subHegemon, id) == CountriesRelations.Neutral && relations.IsAlone(id))
            .Where(id => id == userId || IsLikedBy(subHegemon, id)).ToList();
        if (partners.Count == 0)
            return Courting.Failed("There are no great countries now which are alone and which are neutral to subhegemon.");
        var partner = random.OneOf(partners);
        Courting.Succeeded($"All great countries to which subhegemon can offer alliance: {relations.GetNames(partners)}. "
            + $"Chosen random country: {Name(partner)}.");
        if (partner == userId)
            OfferAllianceToUser(subHegemon);
        else
            relations.ChangeRelations(subHegemon, partner, CountriesRelations.Ally, RelationsQuestions.NoLimit);
        return true;
    }

    /// <summary>Otherwise the partner would fight at once in the wars of an alliance that it dislikes.</summary>
    private bool IsLikedBy(int subHegemon, int partner) =>
        calculator.GetAverageSympathy(relations.GetAllianceWith(subHegemon), partner) > 0;

    private void OfferAllianceToUser(int subHegemon)
    {
        Courting.Succeeded("Chosen country is user so subhegemon AI player made alliance offer to user.");
        OnOfferCreated?.Invoke(new DiplomacyAIOffer(CountriesRelations.Ally, subHegemon, turns: 0));
    }

    private bool TrySingleCountriesStartAlly()
    {
        if (relations.alliancesTotal == 0)
            return Joining.Failed("There are no alliances now.");
        if (!TossCoin())
            return Joining.Failed("Random didnt't work.");
        var loners = relations.GetCountries(id => id != userId && relations.IsAlone(id));
        if (loners.Count == 0)
            return Joining.Failed("There are no single countries now.");
        var loner = random.OneOf(loners);
        Joining.Write($"All alone countries: {relations.GetNames(loners)}. Chosen random country: {Name(loner)}.");
        if (FindFriendliestAlliance(loner) is not { } alliance)
            return Joining.Failed($"There are no alliance to which chosen alone country {Name(loner)}.");
        relations.ChangeRelations(alliance.allianceParticipants[0], loner, CountriesRelations.Ally, RelationsQuestions.NoLimit);
        return Joining.Succeeded($"Alone country {Name(loner)} joined alliance with index: {alliance.index}.");
    }

    /// <summary>Nobody enters the user's alliance unasked.</summary>
    private IAlliance? FindFriendliestAlliance(int loner) => Enumerable.Range(0, relations.alliancesTotal).Select(relations.GetAllianceAt)
        .Where(alliance => !alliance.Contains(userId) && !alliance.IsInWarWith(relations.GetAllianceWith(loner)))
        .Where(alliance => calculator.GetAverageSympathy(alliance, loner) > 0)
        .MaxBy(alliance => calculator.GetAverageSympathy(alliance, loner));

    private bool IsComputer(int subHegemon, MoveLog log) => subHegemon == RelationsQuestions.NoCountry
        ? log.Failed("There is no subhegemon now.")
        : subHegemon != userId || log.Failed("Subhegemon is user.");

    private bool TossCoin() => random.Between(0, 2) == 1;

    private string Name(int countryId) => relations.GetCountryName(countryId);
}
