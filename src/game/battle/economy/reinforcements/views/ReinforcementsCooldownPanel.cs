namespace MapRoom.Economy;

/// <summary>The band across an offer's card while it cannot be bought again.</summary>
public sealed class ReinforcementsCooldownPanel : View
{
    private TextLabel turnsAmountLabel = null!;

    public void ShowFor(int turns)
    {
        SetActive(turns > 0);
        turnsAmountLabel.SetParameter("VALUE", turns.ToText());
    }
}
