/*
 * Carries the content of the details popup; the defaults are empty texts, no icon and no
 * parameters, so a caller sets only what applies.
 */
namespace MapRoom.World;

public sealed class DetailedInfo : BaseObject, IDetailedInfo
{
    public string nameId { get; set; } = "";

    public string postscriptToName { get; set; } = "";

    public string descriptionId { get; set; } = "";

    public bool researched { get; set; }

    public bool isFullUnitParameters { get; set; }

    public Sprite? icon { get; set; }

    public IReadOnlyList<IParameterDetailedInfo> infos { get; set; } = [];
}
