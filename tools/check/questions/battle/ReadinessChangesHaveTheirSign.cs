/*
 * Compares the table of readiness factors with the values of ReadinessChangeAction, then the sign
 * of each factor with the list of losses.
 */
using MapRoom.Commands;

namespace MapRoom.ContentCheck;

/// <summary>Does each event of the war that changes readiness have one factor, upwards or downwards as it should?</summary>
public sealed class ReadinessChangesHaveTheirSign : IQuestion
{
    private const string File = "configs/fatigue_factors.json";
    /// <summary>
    /// An action in this list needs a factor below 0; one outside it is reported if its factor is
    /// negative. For LostProvince with 5, «5 &lt; 0» is false but the list contains it, so the two
    /// sides differ and the message expects less than 0. A new kind of loss must be added here.
    /// </summary>
    private static readonly ReadinessChangeAction[] Losses =
    [
        ReadinessChangeAction.LostProvince, ReadinessChangeAction.LostKeyProvince, ReadinessChangeAction.ImportantDefeat,
        ReadinessChangeAction.Blow, ReadinessChangeAction.StartWar,
    ];

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var factors = pack.Get<FatigueValuesSettings>("configs/fatigue_factors").actionsFactors;
        return Find.Differences("the action", Enum.GetValues<ReadinessChangeAction>(), Array.ConvertAll(factors, factor => factor.readinessChangeAction), File)
            .Concat(from factor in factors
                    where factor.factor < 0 != Losses.Contains(factor.readinessChangeAction)
                    select $"{File}: {factor.readinessChangeAction}.factor is {factor.factor}, expected {(factor.factor < 0 ? "more" : "less")} than 0");
    }
}
