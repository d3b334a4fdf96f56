namespace MapRoom.Diplomacy;

public delegate void DiplomacyActionSuccessfullyPerformed(DiplomacyAction diplomacyAction, int countryId);

public delegate void RefusedDiplomacyActionDelegate(DiplomacyAction diplomacyAction, int countryId);

/// <summary>The diplomacy window.</summary>
public interface IDiplomacyController
{
    event SoundPlayDelegate OnTabClickSoundPlay;

    event SoundPlayDelegate OnCountryClickSoundPlay;

    event SoundPlayDelegate OnDiplomacyOpenedSoundPlay;

    event SoundPlayDelegate OnCountryFlagClickedSoundPlay;

    /// <summary>An action started from the window was carried out and paid.</summary>
    event DiplomacyActionSuccessfullyPerformed OnDiplomacyActionPerformed;

    /// <summary>An offer or request was paid and refused.</summary>
    event RefusedDiplomacyActionDelegate OnDiplomacyActionRefused;

    /// <summary>The user has clicked the selected country again.</summary>
    event SelectedCountryChanged OnCountryInfoRequested;

    void Show();
}
