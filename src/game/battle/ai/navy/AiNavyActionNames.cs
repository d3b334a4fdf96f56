using System.Collections.Frozen;

namespace MapRoom.Ai;

/// <summary>Maps the action names of a fleet preset to their classes.</summary>
public static class AiNavyActionNames
{
    private static readonly FrozenDictionary<string, string> ActionTypes = new Dictionary<string, string>
    {
        ["AttackEnemyFlotilla"] = nameof(AttackEnemyFlotillaAiNavyAction),
        ["NavyBlow"] = nameof(BlowAiNavyAction),
        ["JoinStrongerFlotilla"] = nameof(JoinStrongerFlotillaAiNavyAction),
        ["LockSeaway"] = nameof(LockSeaRoutesAiNavyAction),
        ["MoveToCoastalProvince"] = nameof(MoveToEnemyCoastalProvinceAiNavyAction),
        ["MoveToNearestCoastalProvinceDirection"] = nameof(MoveToNearestCoastalProvinceDirectionAiNavyAction),
        ["MoveToNearestPortDirection"] = nameof(MoveToNearestPortDirectionAiNavyAction),
        ["MoveToNeighbourProvince"] = nameof(MoveToNeighbourProvinceAiNavyAction),
        ["SkipMove"] = nameof(SkipMoveAiNavyAction),
    }.ToFrozenDictionary();

    public static IReadOnlyCollection<string> All => ActionTypes.Keys;

    public static bool IsKnown(string actionName) => ActionTypes.ContainsKey(actionName);

    public static string ToActionType(string actionName) => ActionTypes[actionName];
}
