namespace MapRoom.Missions;

/// <summary>How many units of one kind the player has destroyed, and what they were worth.</summary>
public sealed class KilledUnitsPanel : View
{
    private const float NoneOpacity = 0.35f;
    private Picture icon = null!;
    private TextLabel unitsCount = null!, xp = null!;

    public void FillWith(TroopsUnitType type, IKilledUnitsRewardInfo killed)
    {
        icon.Name = UnitTypeIcon.GetName(type);
        unitsCount.Text = killed.amount.ToText();
        xp.SetParameter("XP", killed.experience.ToText());
        Root.Opacity = killed.amount > 0 ? 1 : NoneOpacity;
    }
}
