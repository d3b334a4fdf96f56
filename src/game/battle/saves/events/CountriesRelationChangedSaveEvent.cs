using MapRoom.Diplomacy;

namespace MapRoom.Saves;

public sealed class CountriesRelationChangedSaveEvent(IDiplomacyModel model)
    : BattleProgressSaveEvent(save => model.OnRelationChanged += save.Invoke);
