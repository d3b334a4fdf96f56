using Myra.Graphics2D.UI;
using static MapRoom.World.DiplomacyAction;

namespace MapRoom.Diplomacy;

/// <summary>An action's button. While the action is blocked, the turns stand in place of the price and it takes no click.</summary>
public sealed class DiplomacyActionPanel : PlateView<DiplomacyActionPanel>
{
    private Picture icon = null!, priceIcon = null!;
    private TextLabel actionDescription = null!, priceText = null!, blockTurnsText = null!;
    private Widget priceObject = null!, cooldownObject = null!;

    public DiplomacyAction actionType { get; private set; }

    public void FillWith(IDiplomacyActionInfo info)
    {
        var isBlocked = info.blockTurns > 0;
        actionType = info.actionType;
        icon.Name = actionType.GetIconName();
        actionDescription.Term = $"diplomacy/ID_{actionType.ToString().ToUpperInvariant()}_ACTION";
        priceText.Text = info.price.ToText();
        priceText.Tone = priceIcon.Tone = info.hasTarget && !info.isEnoughDiplomacyPoints ? Tone.Foe : Tone.Main;
        blockTurnsText.Text = info.blockTurns.ToText();
        priceObject.Visible = !isBlocked;
        cooldownObject.Visible = isBlocked;
        plate.Enabled = info.isEnoughDiplomacyPoints && !isBlocked;
        plate.Tooltip = Explain(info);
    }

    /// <summary>Why it is impossible, or what is not plain before the points are spent.</summary>
    private static string? Explain(IDiplomacyActionInfo info) => info switch
    {
        { actionType: Espionage or Attempt or Sabotage or Propaganda } => "@diplomacy/ID_OBSTACLE_COVERT",
        { hasTarget: false } => "@diplomacy/ID_OBSTACLE_IMPOSSIBLE",
        { blockTurns: > 0 } => "@diplomacy/ID_OBSTACLE_BLOCKED",
        { isEnoughDiplomacyPoints: false } => "@diplomacy/ID_OBSTACLE_POINTS",
        { actionType: OfferAlliance } => "@diplomacy/ID_OFFERALLIANCE_HINT",
        { actionType: OfferTruce or OfferPeace } => "@diplomacy/ID_OFFER_HINT",
        { actionType: RequestResources or RequestDivisions } => "@diplomacy/ID_REQUEST_HINT",
        _ => null,
    };
}
