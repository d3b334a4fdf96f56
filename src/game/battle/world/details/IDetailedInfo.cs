namespace MapRoom.World;

public interface IDetailedInfo
{
    string nameId { get; }

    /// <summary>Follows the name; may be empty.</summary>
    string postscriptToName { get; }

    string descriptionId { get; }

    bool researched { get; }

    /// <summary>The parameters stand in rows of their own, not in one text.</summary>
    bool isFullUnitParameters { get; }

    Sprite? icon { get; }

    IReadOnlyList<IParameterDetailedInfo> infos { get; }
}
