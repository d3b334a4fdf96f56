using System.Numerics;

namespace MapRoom.BattleView;

public delegate void TroopsStateChangedDelegate(int provinceId, TroopsUnitType troopsUnitType, Node? model);

public delegate void TroopsModelUpdatedDelegate(int provinceId);

/// <summary>The end of a troops animation; called once, also when nobody saw it.</summary>
public delegate void TroopsAnimationEventDelegate();

/// <summary>The troops on the map: one item a province. Calls for provinces without one are ignored.</summary>
public interface IBattleWorldView
{
    event TroopsStateChangedDelegate? OnTroopsMovingStarted;
    event TroopsModelUpdatedDelegate? OnTroopsModelUpdated;
    event TroopsStateChangedDelegate? OnTroopsAttackStarted;
    event TroopsStateChangedDelegate? OnShowDeath;

    void FillProvincesInfo(IReadOnlyDictionary<int, IProvinceInfo> provincesInfo, bool showUnitsCurrentStateAnimation);
    void FillProvincesProperties(IReadOnlyDictionary<int, IProvinceProperties> provincesProperties);
    void UpdateTroopsInfoAt(int provinceId, IProvinceTroopsInfo? troopsInfo, bool updateTroopsDataOnly);
    Vector3 GetProvinceTroopsPosition(int provinceId);

    /// <summary>The place of the troops whose plate covers a pixel of the screen; null when none does.</summary>
    Vector3? FindTroopsAt(Vector2 screenPosition);
    void UpdateTroopsPositionAt(int provinceId, Vector3 newPosition);
    void ShowTroopsFullInfo(int provinceId, bool show);
    void ShowTroopsPointerAt(int provinceId, bool show);
    void ResetTroopsPositionAt(int provinceId);
    void ShowTroopsMoving(int sourceProvinceId, int destinationProvinceId, TroopsUnitType unitType, int unitLevel);

    void ShowAttack(int fromProvinceId, int toProvinceId, TroopsUnitType unitUsedForAttack, int unitLevel,
        IReadOnlyList<(TroopsUnitType type, int level)>? helperTroops);

    void ShowDefense(int fromProvinceId, int toProvinceId, TroopsUnitType unitType, int unitLevel);
    void ShowDeath(int provinceId, TroopsAnimationEventDelegate? finishedCallback);
    void ShowAirUnitsDeath(int provinceId, IReadOnlyList<TroopsUnitType> deadUnitTypes);
    void ResetProvinceTroopsRotation(int provinceId);
    void ShowPatrolAnimation(int sourceProvinceId, int victimProvinceId, int unitsTotal, int unitsLevel);
    void UpdatePatrolTarget(int sourceProvinceId, int victimProvinceId);
    void FinishPatrolAnimation(int sourceProvinceId, int patrolUnitsTotal, int killedPatrolUnitsTotal);
}
