namespace MapRoom.Profile;

/// <summary>One side of a conflict.</summary>
public sealed class ConflictedProfileCard : PlateView<ConflictedProfileCard>
{
    private const string Value = "VALUE";
    private TextLabel title = null!, changedDate = null!, level = null!, gold = null!, credits = null!, influencePoints = null!;

    public void FillWith(string titleTerm, ConflictedProfileInfo profile)
    {
        var date = new DateTime(Math.Clamp(profile.changedTimeUtc, 0, DateTime.MaxValue.Ticks));
        title.Term = titleTerm;
        changedDate.Text = date.ToString(Wording.Of("remote_saves/ID_DATE_FORMAT"), CultureInfo.InvariantCulture);
        level.SetParameter(Value, profile.level.ToText());
        gold.SetParameter(Value, profile.goldAmount.ToText());
        credits.SetParameter(Value, profile.creditsAmount.ToText());
        influencePoints.SetParameter(Value, profile.influencePointsAmount.ToText());
    }
}
