using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>Weighs all countries anew, before anybody decides by their weight.</summary>
public sealed class UpdateRatingsForDiplomacyAction(IPlayersRatingCounter ratingCounter, IBattle battle)
    : BaseObject, IBattleTurnStartAction
{
    public void Perform()
    {
        ratingCounter.CalculateRatings();
        RelationsLog.Write($"TURN {battle.turnNumber} ACTIONS");
    }
}
