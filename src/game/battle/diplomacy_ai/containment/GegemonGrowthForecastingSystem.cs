using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>Calls for containment when the hegemon's lead over the second country has reached its limit, or will next turn.</summary>
public sealed class GegemonGrowthForecastingSystem(
    IAIToGegemonActions hegemonMoves,
    IGegemonContainmentSystem containment,
    IDiplomacyAICalculator calculator,
    IUserControlDynamicRatingSystem userWatch) : AsyncDataInitializer<IAssetsContainer>, IBattleTurnStartAction, IBattleProgressChunk
{
    private static readonly MoveLog Forecast = new("Hegemon/subhegemon rating forecast");

    private RecentValues _deltasHistory = null!;
    private float _valueOfExceedingRating;
    private int _lastGegemonId = RelationsQuestions.NoCountry;
    private int _lastSubGegemon = RelationsQuestions.NoCountry;

    public string progressChunkId => "gegemon_growth_forecasting_system";

    public void Perform()
    {
        if (!IsPositiveForecast())
            return;
        if (hegemonMoves.countryLeftGegemonAlliance)
            GegemonContainmentSystem.Measures.Write("Country with max rating will not leave hegemon's alliance "
                + "because subhegemon or great country already left hegemon's alliance on current turn.");
        else
            containment.CountryWithMaxRatingLeftGegemonAlliance();
        containment.GivePositiveEventsToGegemonEnemies();
    }

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        var constants = assetsContainer.LoadAssetAsync<DiplomacyConstantsConfig>(DiplomacyConstantsConfig.Address);
        yield return constants;
        _deltasHistory = new RecentValues(constants.Demand().ratingTrackingDuration);
        _valueOfExceedingRating = constants.Demand().exceedingRatingGegemon;
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_lastGegemonId);
        writer.Write(_lastSubGegemon);
        _deltasHistory.SaveTo(writer);
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        using var reader = SavedState.Read(save);
        _lastGegemonId = reader.ReadInt32();
        _lastSubGegemon = reader.ReadInt32();
        _deltasHistory.RestoreFrom(reader);
    }

    private static bool CannotTell(string reason) => Forecast.Failed($"Cannot be calculated on current turn because {reason}.");

    private bool IsPositiveForecast()
    {
        Follow(calculator.gegemonId, calculator.subGegemonId);
        if (_lastGegemonId == RelationsQuestions.NoCountry)
            return CannotTell("there is no hegemon now");
        if (_lastSubGegemon == RelationsQuestions.NoCountry)
            return CannotTell("there is no subhegemon now");
        var lead = calculator.GetRatingFor(_lastGegemonId) / calculator.GetRatingFor(_lastSubGegemon);
        _deltasHistory.Add(lead);
        if (_lastGegemonId == containment.userCountryId && userWatch.systemWasApplied)
            return CannotTell("hegemon is user and user conteinment sistem was applied");
        if (lead >= _valueOfExceedingRating)
            return Forecast.Succeeded($"Ratings delta between hegemon {containment.GetCountryName(_lastGegemonId)} "
                + $"and subhegemon {containment.GetCountryName(_lastSubGegemon)} on current turn is {lead}. "
                + $"This is already more then limit {_valueOfExceedingRating}.");
        return _deltasHistory.isFull ? Judge(lead + _deltasHistory.trend) : Forecast.Failed(_deltasHistory.shortage);
    }

    private void Follow(int hegemon, int subHegemon)
    {
        if (hegemon != _lastGegemonId || subHegemon != _lastSubGegemon)
            _deltasHistory.Clear();
        _lastGegemonId = hegemon;
        _lastSubGegemon = subHegemon;
    }

    private bool Judge(float nextLead)
    {
        var figures = $"Forecast value - {nextLead}. Limit - {_valueOfExceedingRating}. Hegemon {Describe(_lastGegemonId)}. "
            + $"Subhegemon {Describe(_lastSubGegemon)}. Ratings delta history - {_deltasHistory}.";
        return nextLead >= _valueOfExceedingRating ? Forecast.Succeeded(figures) : Forecast.Failed(figures);
    }

    private string Describe(int countryId) => $"{containment.GetCountryName(countryId)} rating - {calculator.GetRatingFor(countryId)}";
}
