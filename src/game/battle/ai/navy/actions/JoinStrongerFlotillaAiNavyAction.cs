using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Joins the strongest flotilla next to it, if that is no weaker. The joined one then stays for the turn.</summary>
public sealed class JoinStrongerFlotillaAiNavyAction(
    ITargetProvincesSelector provincesSelector, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiNavyAction(provincesSelector, commandsExecutor, random)
{
    protected override bool DoCustomTaskLogic(Flotilla flotilla, IPlayer player, IAiMemory memory)
    {
        var others = GetNeighbours(flotilla.provinceId, new OwnFlotillasFilter(player, flotilla.idleUnits.Count));
        if (flotilla.strength <= 0 || others.Count == 0)
            return false;
        var strongest = BestTargets.Among(others, GetNavyStrength);
        if (strongest.score < flotilla.strength)
            return false;
        LockProvince(Order(BattleCommandType.Relocate, flotilla, strongest.targets), memory);
        return true;
    }
}
