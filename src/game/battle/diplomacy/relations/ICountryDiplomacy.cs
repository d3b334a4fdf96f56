namespace MapRoom.Diplomacy;

/// <summary>The relations of one country.</summary>
public interface ICountryDiplomacy
{
    int countryId { get; }

    bool isDestroyed { get; }

    ICountry country { get; }

    IReadOnlyCollection<int> truceCountries { get; }

    IAlliance alliance { get; }

    CountriesRelations GetRelationTo(ICountryDiplomacy countryDiplomacy);

    void SetAlliance(IAlliance alliance);

    void AddTruce(int countryId, ITruce truce);

    void FinishTruce(int countryId);

    bool IsInTruceWith(int countryId);

    ITruce GetTruceWith(int countryId);

    void SetDestroyed();

    /// <summary>Forgets all truces.</summary>
    void Clear();

    void SaveInternalStateTo(BinaryWriter bw);
}
