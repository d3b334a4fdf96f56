using MapRoom.DiplomacyAi;

namespace MapRoom.Playback;

/// <summary>Warns every turn anew while the readiness is low. Waiting offers come first: the answers may change it.</summary>
public sealed class LowUserWarReadinessNotification : GameplayNotification, IBattleTurnStartAction
{
    private readonly IPlayer _userPlayer;
    private readonly IDiplomacyAIOffersStateProvider _offers;
    private float _maxReadinessLevel;

    public LowUserWarReadinessNotification(IPlayer userPlayer, IDiplomacyAIOffersStateProvider offers)
    {
        (_userPlayer, _offers) = (userPlayer, offers);
        offers.OnDiplomacyOffersAnswered += CheckReadiness;
    }

    public void Perform()
    {
        if (!_offers.hasPendingOffers)
            CheckReadiness();
    }

    protected override void DoCustomInitialization(IGameplayNotificationsCreator gameplayNotificationsCreator)
    {
        var level = gameplayNotificationsCreator.GetAdditionalParametersFor(GameplayNotificationType.LowUserWarReadiness);
        _maxReadinessLevel = float.Parse(level, CultureInfo.InvariantCulture);
    }

    private void CheckReadiness()
    {
        var readiness = _userPlayer.readiness.ToWholePercent();
        if (readiness <= _maxReadinessLevel)
            NotificationCreated(GameplayNotificationType.LowUserWarReadiness, readiness);
    }
}
