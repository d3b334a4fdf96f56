using Myra.Graphics2D.UI;

namespace MapRoom.Missions;

/// <summary>One of the ways to win or to lose.</summary>
public sealed class BattleGoalRow : View
{
    private Widget or = null!;
    private TextLabel text = null!;

    /// <summary>Alternatives stand below each other with an "or" between them.</summary>
    public static void Fill(ViewList<BattleGoalRow> rows, string goals) => rows.Fill([.. goals.SplitAlternatives().Index()],
        static (row, alternative) => row.FillWith(alternative.Item, isFirst: alternative.Index == 0));

    private void FillWith(string alternative, bool isFirst)
    {
        or.Visible = !isFirst;
        text.Text = alternative;
    }
}
