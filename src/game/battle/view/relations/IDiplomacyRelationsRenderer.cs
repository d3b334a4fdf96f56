namespace MapRoom.BattleView;

/// <summary>Refreshes what relations change on the map: when the playback gets there, or at once if nothing waits to be shown.</summary>
public interface IDiplomacyRelationsRenderer
{
    void UpdateRelations();

    /// <summary>The troops of a province that divisions were lent to, or have left.</summary>
    void UpdateTroopsAt(int provinceId);
}
