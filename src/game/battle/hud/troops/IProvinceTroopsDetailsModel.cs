namespace MapRoom.Hud;

/// <summary>Null when the user may not watch these troops.</summary>
public delegate void TroopsSelectedDelegate(IProvinceTroopsDetailedInfo? info);
public delegate void TroopsSelectionCancelledDelegate();

public interface IProvinceTroopsDetailsModel
{
    event TroopsSelectedDelegate OnTroopsSelected;
    event TroopsSelectionCancelledDelegate OnTroopsSelectionCancelled;

    void ShowUnitParameters(int unitId);

    void CancelSelection();
}
