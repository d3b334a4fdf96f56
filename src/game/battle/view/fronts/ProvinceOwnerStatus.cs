namespace MapRoom.BattleView;

/// <summary>The owner of a neighbour province, seen from a province. The first two are those one may fight.</summary>
public enum ProvinceOwnerStatus
{
    BelongsToUser = 0,
    BelongsToEnemy = 1,
    BelongsToAlly = 2,
    BelongsToSameCountry = 3,
}
