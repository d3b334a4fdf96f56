using MapRoom.Ai;

namespace MapRoom.ContentCheck;

/// <summary>Does each fleet preset name actions that exist?</summary>
public sealed class FleetsKnowTheirActions : IQuestion
{
    private const string File = "configs/ai_navy_actions.json";
    private static readonly string[] Actions =
    [
        "AttackEnemyFlotilla", "NavyBlow", "JoinStrongerFlotilla", "LockSeaway", "MoveToCoastalProvince",
        "MoveToNearestCoastalProvinceDirection", "MoveToNearestPortDirection", "MoveToNeighbourProvince", "SkipMove",
    ];

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var presets = pack.Get<AiNavyActionsParameters>("configs/ai_navy_actions").presets;
        return Find.Repeated("the preset", presets.Select(preset => preset.name), File).Concat(
            from preset in presets
            from fault in Find.Unknown("action", preset.actions.Select(action => (action.actionName, $"{File}: preset {preset.name}")), Actions)
            select fault);
    }
}
