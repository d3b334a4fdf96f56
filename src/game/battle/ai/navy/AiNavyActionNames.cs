using System.Collections.Frozen;

namespace MapRoom.Ai;

/// <summary>The actions that a fleet preset can list, each with the class that does the work.</summary>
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

    /// <summary>Every unknown name leaves the flotilla where it is.</summary>
    public static string ToActionType(string actionName) => ActionTypes.GetValueOrDefault(actionName, nameof(SkipMoveAiNavyAction));
}
