namespace MapRoom.DiplomacyAi;

public interface IAIToGegemonActions
{
    /// <summary>Whether a country left the hegemon when these moves were last made. It is not saved.</summary>
    bool countryLeftGegemonAlliance { get; }
}
