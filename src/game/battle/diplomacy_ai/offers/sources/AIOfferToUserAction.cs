using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>Each turn one of the countries that could offer the relation is drawn, and has one roll to do so.</summary>
public abstract class AIOfferToUserAction(
    CountriesRelations offered, ICountriesRelationsProvider relations, IDiplomacyAICalculator calculator, IDiplomacyBlocksProvider blocks)
    : BaseObject, IBattleTurnStartAction, IAIDiplomacyOfferCreateAction
{
    private readonly OfferKind _kind = OfferKind.Of(offered);

    public event DiplomacyAIOfferCreated? OnOfferCreated;

    protected ICountriesRelationsProvider relations { get; } = relations;

    protected IDiplomacyAICalculator calculator { get; } = calculator;

    private protected MoveLog log { get; } = new($"Each turn {OfferKind.Of(offered).logName} offer");

    public void Perform()
    {
        if (!IsActionPossible())
            return;
        var candidates = GetCountriesWithOffer().Where(id => !blocks.IsOfferBlocked(id, relations.userCountryId, offered)).ToList();
        if (candidates.Count == 0)
            log.Failed($"There is no AI players that can offer {_kind.logName} to user on current turn.");
        else
            TryToOffer(Choose(candidates));
    }

    protected virtual bool IsActionPossible() => true;

    /// <summary>Those whose offer is blocked may be among them.</summary>
    protected abstract IEnumerable<int> GetCountriesWithOffer();

    protected virtual int GetTurnsForRelationsState() => 0;

    private int Choose(List<int> candidates)
    {
        var chosen = candidates[calculator.GetRandomBetween(0, candidates.Count)];
        log.Write($"All countries which can offer {_kind.logName} to user on current turn: {relations.GetNames(candidates)}. "
            + $"Chosen random country: {relations.GetCountryName(chosen)}.");
        return chosen;
    }

    private void TryToOffer(int countryId)
    {
        if (!calculator.CalculateAcceptionFor(countryId, _kind.agreeAction))
            return;
        log.Succeeded($"Country {relations.GetCountryName(countryId)} made offer to user.");
        OnOfferCreated?.Invoke(new DiplomacyAIOffer(offered, countryId, GetTurnsForRelationsState()));
    }
}
