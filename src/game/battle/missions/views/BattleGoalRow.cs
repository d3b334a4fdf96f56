namespace MapRoom.Missions;

/// <summary>One of the ways to win or to lose.</summary>
public sealed class BattleGoalRow : View
{
    private TextLabel or = null!, text = null!;

    public void FillWith(string alternative, bool isFirst)
    {
        or.Visible = !isFirst;
        text.Text = alternative;
    }
}
