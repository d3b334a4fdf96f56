namespace MapRoom.World;

/// <summary>The two best ratings with their countries, and the third. Among equals the earlier one keeps its place.</summary>
internal sealed class RatingPlaces
{
    public (int CountryId, float Rating) First { get; private set; } = (-1, -1);

    public (int CountryId, float Rating) Second { get; private set; } = (-1, -2);

    public float ThirdRating { get; private set; } = -3;

    public void Add(int countryId, float rating)
    {
        if (rating > First.Rating)
            (First, Second, ThirdRating) = ((countryId, rating), First, Second.Rating);
        else if (rating > Second.Rating)
            (Second, ThirdRating) = ((countryId, rating), Second.Rating);
        else
            ThirdRating = Math.Max(ThirdRating, rating);
    }
}
