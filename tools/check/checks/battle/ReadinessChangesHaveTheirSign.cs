namespace MapRoom.ContentCheck;

/// <summary>Does each event of the war that changes readiness have one factor, upwards or downwards as it should?</summary>
public sealed class ReadinessChangesHaveTheirSign : IContentCheck
{
    private const string Address = "configs/fatigue_factors";
    private static readonly ReadinessChangeAction[] Losses =
    [
        ReadinessChangeAction.LostProvince, ReadinessChangeAction.LostKeyProvince, ReadinessChangeAction.ImportantDefeat,
        ReadinessChangeAction.Blow, ReadinessChangeAction.StartWar,
    ];

    public void Run(Pack pack, Faults faults)
    {
        var factors = pack.Get<FatigueValuesSettings>(Address).actionsFactors;
        faults.In(Address)
            .Exactly("action", factors.Select(factor => factor.readinessChangeAction), Enum.GetValues<ReadinessChangeAction>());
        foreach (var (action, factor) in factors)
            faults.In(Address).At($"{action}").Expect(factor < 0 == Losses.Contains(action),
                $"factor is {factor}; losses cost readiness, successes bring some");
    }
}
