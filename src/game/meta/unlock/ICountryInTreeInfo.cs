namespace MapRoom.Meta;

public interface ICountryInTreeInfo : ITreeElementInfo
{
    int countryId { get; }
    string countryNameId { get; }
    Sprite? countryFlag { get; }
    string map { get; }

    /// <summary>In influence points.</summary>
    int price { get; }
}
