using MapRoom.Commands;

namespace MapRoom.BattleView;

/// <summary>The marks of pending commands: an arrow between two provinces, or a landing (source below 0) at its destination.</summary>
public interface IArrowsRenderer
{
    void AddArrow(int sourceProvinceId, int destinationProvinceId, BattleCommandType commandType);
    void RemoveArrow(int sourceProvinceId, int destinationProvinceId);
}
