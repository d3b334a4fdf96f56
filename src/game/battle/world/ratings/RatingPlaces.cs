namespace MapRoom.World;

/// <summary>The two best ratings with their countries, and the third. Among equals the earlier one keeps its place.</summary>
internal sealed class RatingPlaces
{
    public (int CountryId, float Rating) first { get; private set; } = (-1, -1);

    public (int CountryId, float Rating) second { get; private set; } = (-1, -2);

    public float thirdRating { get; private set; } = -3;

    public void Add(int countryId, float rating)
    {
        if (rating > first.Rating)
            (first, second, thirdRating) = ((countryId, rating), first, second.Rating);
        else if (rating > second.Rating)
            (second, thirdRating) = ((countryId, rating), second.Rating);
        else
            thirdRating = Math.Max(thirdRating, rating);
    }
}
