namespace MapRoom.Diplomacy;

/// <summary>Counts all truces down at the start of a turn and ends those that have run out.</summary>
public sealed class TruceExpirationTurnStartAction : BaseObject, IBattleTurnStartAction, ITruceExpirationAction
{
    private readonly ICountriesRelationsProvider _relations;
    private readonly List<ITruce> _activeTruces = [];

    public TruceExpirationTurnStartAction(ICountriesRelationsProvider countriesRelationsProvider)
    {
        _relations = countriesRelationsProvider;
        countriesRelationsProvider.OnTruceStarted += _activeTruces.Add;
        countriesRelationsProvider.OnTruceFinished += RemoveTruce;
        countriesRelationsProvider.OnAllTrucesCleared += _activeTruces.Clear;
    }

    public event TruceExpiredDelegate? OnTruceExpired;

    /// <summary>Whoever hears of an expired truce may make peace and so end others: the walk is over a copy.</summary>
    public void Perform()
    {
        var truces = _activeTruces.ToArray();
        for (var i = truces.Length - 1; i >= 0; i--)
            if (_activeTruces.Contains(truces[i]))
                CountDown(truces[i]);
    }

    private void CountDown(ITruce truce)
    {
        truce.DecreaseDuration();
        if (truce.turnsTillEnd > 0)
            return;
        RelationsLog.Write("Truce expired and war continues between countries "
            + $"{_relations.GetCountryName(truce.countryId1)} and {_relations.GetCountryName(truce.countryId2)}.");
        _relations.FinishTruce(truce);
        Failsafe.Raise(OnTruceExpired, listener => listener(truce.countryId1, truce.countryId2));
    }

    private void RemoveTruce(ITruce truce) => _activeTruces.Remove(truce);
}
