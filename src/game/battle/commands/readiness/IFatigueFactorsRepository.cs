namespace MapRoom.Commands;

/// <summary>How much each event changes a country's war readiness.</summary>
public interface IFatigueFactorsRepository
{
    int minParticipantsInImportantVictory { get; }

    int minDeathsInImportantVictory { get; }

    int minParticipantsInImportantDefeat { get; }

    int minDeathsInImportantDefeat { get; }

    float GetReadinessChangeFor(ReadinessChangeAction readinessChangeAction, int toCountryId, int fromCountryId, float baseFactor);

    /// <summary>From now on this factor replaces the country's bonuses for that kind of change. Once for each pair.</summary>
    void AddOverrideFactors(int countryId, ReadinessChangeAction readinessChangeAction, float factor);
}
