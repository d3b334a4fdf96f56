/*
 * Opens the mission window for a scenario and reports clicks; without gameCanBeStarted the play
 * button stays inactive.
 */
namespace MapRoom.Meta;

public delegate void CountryInfoViewRequested(int countryId);

public interface IMissionSelector
{
    event PlaySoundsDelegate OnCountryClick;
    event PlaySoundsDelegate OnTaskClick;
    event PlaySoundsDelegate OnStartMissionClick;
    event CountryInfoViewRequested OnCountryInfoViewRequested;

    void Show(string scenarioId, bool gameCanBeStarted);
}
