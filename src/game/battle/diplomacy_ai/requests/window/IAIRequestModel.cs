namespace MapRoom.DiplomacyAi;

public interface IAIRequestModel
{
    int availableDiplomacyPoints { get; }

    /// <summary>False when the country is no longer an ally.</summary>
    bool IsRequestValid(int requestCountryId);

    DiplomacyRequestInfo GetInfoFor(int requestCountryId);

    string GetCountryName(int requestCountryId);
}
