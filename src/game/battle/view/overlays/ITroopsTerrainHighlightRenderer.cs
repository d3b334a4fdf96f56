namespace MapRoom.BattleView;

/// <summary>Pulsing circles below troops, to point at them.</summary>
public interface ITroopsTerrainHighlightRenderer
{
    void HighlightTroopsAt(int provinceId, float radius, float speed);
    void HideAllHighlights();
}
