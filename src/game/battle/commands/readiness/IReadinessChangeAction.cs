namespace MapRoom.Commands;

public delegate void CountryReadinessChangedDelegate(int countryId, float readiness);

/// <summary>A source of readiness changes; the event carries the change, not the new value.</summary>
public interface IReadinessChangeAction
{
    event CountryReadinessChangedDelegate OnReadinessChanged;
}
