namespace MapRoom.Meta;

public interface ICountryInTreeInfo : ITreeElementInfo
{
    int countryId { get; }
    string countryNameId { get; }
    Sprite? countryFlag { get; }
    string map { get; }
}
