namespace MapRoom.Diplomacy;

public delegate void ResourcesAmountChanged(int resourcesAmount);

public delegate void DiplomacyRelationChanged();

/// <summary>The one entry for the diplomacy window and the user's actions. Whatever has a price is paid here, unchecked.</summary>
public interface IDiplomacyModel : IUserDiplomacySituation
{
    event ResourcesAmountChanged OnResourcesAmountChanged;

    /// <summary>The user changed a relation, or tried to.</summary>
    event DiplomacyRelationChanged OnRelationChanged;

    int availableResourcesAmount { get; }

    /// <summary>From min to max, max excluded.</summary>
    int RandomBetween(int min, int max);

    IPlayer? GetPlayer(int countryId);

    void BuyMoreResources();

    void StartWarWith(int countryId);

    /// <summary>Leaving is free as a step of a separate peace.</summary>
    void ExitAlliance(bool forPoints);

    /// <summary>Pays and rolls the country's answer. A refusal blocks the offer for some turns.</summary>
    bool OfferAcceptableAction(int countryId, DiplomacyAction action, CountriesRelations relations, int turns, bool changeRelations);

    void GiveResources(int countryId, int resourcesAmount);

    /// <summary>The strongest ally is asked first; the first who agrees gives what he can.</summary>
    (bool accepted, string allyName, int finalAmount) RequestResourcesFromAllies(int resourcesAmount);

    bool CalculateAcceptionFor(int countryId, DiplomacyAction diplomacyAction);
}
