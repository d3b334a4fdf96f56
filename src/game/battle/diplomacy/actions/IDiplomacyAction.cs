namespace MapRoom.Diplomacy;

public delegate void DiplomacyActionSoundPlayDelegate(DiplomacyAction action);

public delegate void UpdateViewDelegate();

public delegate void DiplomacyActionPerformed(bool success);

/// <summary>One thing that the user can do in the diplomacy window, with all its dialogs.</summary>
public interface IDiplomacyAction
{
    event DiplomacyActionSoundPlayDelegate OnPlayDiplomacyActionSound;

    /// <summary>The lists of countries have changed.</summary>
    event UpdateViewDelegate OnUpdateView;

    /// <summary>Prices, blocks or what the user can afford have changed.</summary>
    event UpdateViewDelegate OnUpdateActions;

    event UpdateViewDelegate OnUpdateResourcesAmount;

    event UpdateViewDelegate OnShowDiplomacyView;

    /// <summary>The action needs the map.</summary>
    event UpdateViewDelegate OnHideDiplomacyView;

    DiplomacyAction type { get; }

    /// <summary>
    /// Reports true when the action was carried out, false when it was refused, and nothing when it never began or was given up.
    /// The caller checks that it is possible and can be paid.
    /// </summary>
    void Perform(int countryId, DiplomacyActionPerformed? performedCallback);
}
