namespace MapRoom.Hud;

public delegate void SelectedProvinceStateChangedDelegate();
public delegate void ProvinceUnitsSelectedDelegate(int provinceId);
public delegate void ProvinceSelectionCancelled(int provinceId);

/// <summary>The province and the branch of its troops that the user has selected on the map.</summary>
public interface ISelectedProvince
{
    /// <summary>Another province or branch, or a move from the province was made or cancelled.</summary>
    event SelectedProvinceStateChangedDelegate OnStateChanged;

    event ProvinceUnitsSelectedDelegate OnUnitsSelected;

    /// <summary>The selection is already empty when this is raised; the argument is the previously selected province.</summary>
    event ProvinceSelectionCancelled OnSelectionCancelled;

    /// <summary>-1 when nothing is selected.</summary>
    int id { get; }

    /// <summary>Land when nothing is selected.</summary>
    TroopsBranch activeTroopsBranch { get; }

    void SwitchTo(int provinceId);

    void SwitchTo(int provinceId, TroopsBranch troopsBranch);

    void HandleNewProvinceSelectionAttempt(int provinceId);

    void Clear();

    /// <summary>Whether the province's troops can be lifted.</summary>
    bool CanBeChangedTo(int provinceId);

    void TryMoveActiveTroopsTo(int provinceId);
}
