using MapRoom.Diplomacy;

namespace MapRoom.Saves;

public sealed class CountriesRelationChangedSaveEvent : BaseObject, IBattleProgressSaveEvent
{
    public CountriesRelationChangedSaveEvent(IDiplomacyModel model) => model.OnRelationChanged += () => OnRaised?.Invoke();

    public event BattleProgressSaveEventRaisedDelegate? OnRaised;
}
