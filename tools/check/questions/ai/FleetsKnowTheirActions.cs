namespace MapRoom.ContentCheck;

/// <summary>Does each fleet preset name actions that exist?</summary>
public sealed class FleetsKnowTheirActions : IQuestion
{
    private const string Address = "configs/ai_navy_actions";
    private static readonly string[] Actions =
    [
        "AttackEnemyFlotilla", "NavyBlow", "JoinStrongerFlotilla", "LockSeaway", "MoveToCoastalProvince",
        "MoveToNearestCoastalProvinceDirection", "MoveToNearestPortDirection", "MoveToNeighbourProvince", "SkipMove",
    ];

    public void Ask(Pack pack, Faults faults)
    {
        var presets = pack.Get<AiNavyActionsParameters>(Address).presets;
        faults.In(Address).Once("preset", presets.Select(preset => preset.name));
        foreach (var preset in presets)
            faults.In(Address).At($"preset {preset.name}").Known("action", preset.actions.Select(action => action.actionName), Actions);
    }
}
