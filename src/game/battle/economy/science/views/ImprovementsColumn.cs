using Myra.Graphics2D.UI;

namespace MapRoom.Economy;

/// <summary>One line of a tree, drawn as an upright strip of technologies.</summary>
public sealed class ImprovementsColumn : TreeLine<ITechnologyInTreeInfo, ImprovementButton>
{
    internal const int LeftMargin = 87;

    private Panel[] gapsAfter = null!;

    public override float size => Skin.Current.Lengths.Back(Root.Width!.Value);

    public override void SetPosition(int position) => Root.Left = Skin.Current.Lengths.Of(LeftMargin + (int)size * position);

    /// <summary>A point between this strip and the next, level with a column.</summary>
    public Widget GetGapAfter(int column) => gapsAfter[column - 1];
}
