using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>The plate of one province's troops: flag, number, unit, level and health.</summary>
public sealed class TroopsInfoPanel : BaseBehaviour
{
    private int _unitsAmount;

    public bool isVisible { get; set; } = true;

    /// <summary>Null when it was not drawn.</summary>
    public ScreenPlace? screenPlace { get; set; }
    public TroopsUnitType unitIcon { get; private set; }
    public Sprite? flag { get; private set; }
    public bool isFlagLocked { get; private set; }
    public int level { get; private set; }

    /// <summary>Null where the user may not count the units.</summary>
    public int? amount => showsHealth ? _unitsAmount : null;
    public int os { get; private set; }
    public float osFraction { get; private set; }
    public bool showsHealth { get; private set; }
    public bool showsLevel => level > 1;

    /// <summary>Troops that are being dragged lie above everything else.</summary>
    public bool isAtDragLayer { get; private set; }

    /// <summary>From the troops' place to the panel's when it stands above the figure.</summary>
    public Vector3 shift3D { get; private set; }

    /// <summary>Troops in the player's hand cover nothing.</summary>
    public bool Covers(Vector2 screenPosition) => !isAtDragLayer && screenPlace?.Covers(screenPosition) == true;

    public void SetLocation(Vector3 panelShiftRelativeToTroopsModel) => shift3D = panelShiftRelativeToTroopsModel;

    public void SetUnitIcon(TroopsUnitType unitType) => unitIcon = unitType;

    public void FillWith(Sprite? flagSprite, int troopsLevel, int unitsAmount, int meanOs, float meanOsFraction, bool showDetails)
    {
        flag = flagSprite;
        level = troopsLevel;
        os = meanOs;
        osFraction = meanOsFraction;
        _unitsAmount = unitsAmount;
        ShowDetails(showDetails);
    }

    public void ShowDetails(bool show) => showsHealth = show;

    public void SetFlagLocked(bool showLocked) => isFlagLocked = showLocked;

    public void MoveToTroopsDragRenderingLayer() => isAtDragLayer = true;

    public void MoveToTroopsIdleRenderingLayer() => isAtDragLayer = false;
}
