namespace MapRoom.BattleView;

/// <summary>Scenery and the bases of troops, by name.</summary>
public sealed record SceneryModels(IReadOnlyDictionary<string, SolidModel> scenery, IReadOnlyDictionary<string, SolidModel> bases);
