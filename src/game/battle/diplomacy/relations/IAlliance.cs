namespace MapRoom.Diplomacy;

/// <summary>The countries that share their wars. A country without partners is an alliance of its own.</summary>
public interface IAlliance
{
    /// <summary>From 1 for two or more members, -1 for a lone country.</summary>
    int index { get; }

    IReadOnlyList<int> allianceParticipants { get; }

    int allianceParticipantsCount { get; }

    IReadOnlyList<IAlliance> allianceEnemies { get; }

    /// <summary>True for a lone country.</summary>
    bool isEmpty { get; }

    bool hasEnemies { get; }

    void AddParticipant(int countryId);

    void RemoveParticipant(int countryId);

    void AddEnemy(IAlliance alliance);

    void RemoveEnemy(IAlliance alliance);

    bool Contains(int countryId);

    /// <summary>Draws the other alliance into every war of this one.</summary>
    void CopyEnemiesTo(IAlliance alliance);

    bool IsInWarWith(IAlliance alliance);

    CountriesRelations GetRelationsTo(IAlliance alliance);

    void SetIndex(int index);
}
