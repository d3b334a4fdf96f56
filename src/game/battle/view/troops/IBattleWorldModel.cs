using MapRoom.Hud;

namespace MapRoom.BattleView;

/// <summary>What the troops layer needs to know of the battle.</summary>
public interface IBattleWorldModel
{
    event ProvinceTroopsDraggedDelegate? OnProvinceTroopsDragged;
    event ProvinceTroopsDragFinishedDelegate? OnProvinceTroopsDragFinished;
    event ProvinceTroopsInfoChangedDelegate? OnProvinceTroopsInfoChanged;

    IReadOnlyDictionary<int, IProvinceInfo> GetProvincesInfo();
    IReadOnlyDictionary<int, IProvinceProperties> GetProvincesProperties();
}
