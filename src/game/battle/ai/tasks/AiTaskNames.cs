using System.Collections.Frozen;

namespace MapRoom.Ai;

/// <summary>Maps the task names of a preset to their classes.</summary>
public static class AiTaskNames
{
    private static readonly FrozenDictionary<string, string> TaskTypes = new Dictionary<string, string>
    {
        ["NavyTask"] = nameof(NavyTask),
        ["AirForceRedeployment"] = nameof(AirForceRedeploymentTask),
        ["AirBlow"] = nameof(AirBlowTask),
        ["ArtRetreat"] = nameof(ArtilleryRetreatTask),
        ["ArtBlow"] = nameof(ArtilleryBlowTask),
        ["PreyAttack"] = nameof(PreyAttackTask),
        ["CounterAttack"] = nameof(CounterAttackTask),
        ["EncircleAndDestroy"] = nameof(EncircleAndDestroyTask),
        ["Attack"] = nameof(AttackTask),
        ["OccupyEmpty"] = nameof(OccupyEmptyTask),
        ["CloseGaps"] = nameof(CloseGapsTask),
        ["FortifyBorder"] = nameof(FortifyBorderTask),
        ["PrepareAttack"] = nameof(PrepareAttackTask),
        ["CreateSuperiority"] = nameof(CreateSuperiorityTask),
        ["Retreat"] = nameof(RetreatTask),
        ["RescueEncircled"] = nameof(RescueEncircledTask),
        ["Rest"] = nameof(RestTask),
        ["DefenseKeyProvinces"] = nameof(DefenseKeyProvincesTask),
        ["RelocateCloserToBoundary"] = nameof(RelocateCloserToBoundaryTask),
        ["Landing"] = nameof(LandingTask),
        ["Payment"] = nameof(PaymentTask),
        ["TutorialLandAttack"] = nameof(TutorialLandAttackTask),
    }.ToFrozenDictionary();

    public static IReadOnlyCollection<string> All => TaskTypes.Keys;

    public static bool IsKnown(string taskName) => TaskTypes.ContainsKey(taskName);

    public static string ToTaskType(string taskName) => TaskTypes[taskName];
}
