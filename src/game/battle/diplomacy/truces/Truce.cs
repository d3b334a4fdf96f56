namespace MapRoom.Diplomacy;

/// <summary>One object for both countries, so that its turns are counted once.</summary>
public sealed class Truce(int countryId1, int countryId2, int turns) : BaseObject, ITruce
{
    public int countryId1 { get; } = countryId1;

    public int countryId2 { get; } = countryId2;

    public int turnsTillEnd { get; private set; } = turns;

    public bool IsCountryParticipated(int countryId) => countryId == countryId1 || countryId == countryId2;

    public void DecreaseDuration() => turnsTillEnd--;
}
