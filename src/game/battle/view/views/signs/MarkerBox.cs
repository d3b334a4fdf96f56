using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>The place of one troops marker on the screen.</summary>
public record struct MarkerBox(ProvinceTroopsItem Item, Vector2 Middle, Vector2 Half);
