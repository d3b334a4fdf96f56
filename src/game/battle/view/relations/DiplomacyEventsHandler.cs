using MapRoom.Diplomacy;

namespace MapRoom.BattleView;

/// <summary>
/// Listens only once the battle runs: restoring a battle reports every truce before the map has its items.
/// </summary>
public sealed class DiplomacyEventsHandler(
    ICountriesRelationsProvider relations, ILendedDivisionsDistributor lending, IDiplomacyRelationsRenderer renderer,
    ShownRelations shownRelations) : GameRegimeSyncActivationAction
{
    protected override void DoSyncActivation()
    {
        shownRelations.Capture()();
        relations.OnAnyRelationChanged += renderer.UpdateRelations;
        lending.OnProvinceTroopsChanged += renderer.UpdateTroopsAt;
    }
}
