namespace MapRoom.Economy;

public sealed class ScienceTreeButton : WidgetTab
{
    private ScienceTreeType type = ScienceTreeType.Artillery;

    public ScienceTreeType scienceTreeType => type;
}
