using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>The allies get their chance to ask one after the other, the weakest first.</summary>
public abstract class AIRequestAction(string wanted, ICountriesRelationsProvider relations, IDiplomacyAICalculator calculator)
    : BaseObject, IBattleTurnStartAction, IAIRequestAction
{
    private readonly MoveLog _log = new($"Each turn {wanted} request");

    public event RequestResponseReceived? OnRequestResponsed;

    public int pendingRequestCountryId { get; private set; } = RelationsQuestions.NoCountry;

    protected IAlliance usersAlliance => relations.GetAllianceWith(relations.userCountryId);

    protected IDiplomacyAICalculator calculator { get; } = calculator;

    public void Perform()
    {
        pendingRequestCountryId = RelationsQuestions.NoCountry;
        if (FindObstacle() is { } obstacle)
            _log.Write($"{obstacle} request {wanted} from him.");
        else
            FindRequester();
    }

    public void SetResponseReceived()
    {
        pendingRequestCountryId = RelationsQuestions.NoCountry;
        OnRequestResponsed?.Invoke();
    }

    public void SaveInternalStateTo(BinaryWriter writer) => writer.Write(pendingRequestCountryId);

    public void RestoreInternalStateFrom(BinaryReader reader)
    {
        var id = reader.ReadInt32();
        pendingRequestCountryId = id == RelationsQuestions.NoCountry ? id : relations.GetCountryDiplomacy(id).countryId;
    }

    /// <summary>Why nobody asks in this turn, as the log begins to say it; null when somebody may.</summary>
    protected virtual string? FindObstacle() => usersAlliance.isEmpty ? "User has no allies so no one can" : null;

    protected abstract bool Asks(int allyId);

    private void FindRequester()
    {
        var allies = relations.GetAlliesOf(relations.userCountryId).OrderBy(calculator.GetRatingFor).ToList();
        _log.Write("All user's allies sorted by rating: " + relations.GetNames(allies));
        pendingRequestCountryId = allies.FirstOrDefault(Asks, RelationsQuestions.NoCountry);
        if (pendingRequestCountryId != RelationsQuestions.NoCountry)
            _log.Succeeded($"User's ally {relations.GetCountryName(pendingRequestCountryId)} requested user for {wanted}.");
    }
}
