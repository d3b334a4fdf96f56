namespace MapRoom.Ai;

public sealed class TargetProvincesSelector(IBattle battle) : BaseObject, ITargetProvincesSelector
{
    public IReadOnlyList<AiCommandPossibleTarget> SelectNeighbourTargetsFor(IProvince province, ITargetNeighbourFilter filter) =>
        SelectAmong(province.neighbours, filter);

    public IReadOnlyList<AiCommandPossibleTarget> SelectNeighbourTargetsFor(int provinceId, ITargetNeighbourFilter filter) =>
        SelectAmong(battle.GetProvinceNeighbours(provinceId), filter);

    private List<AiCommandPossibleTarget> SelectAmong(IReadOnlyList<IProvinceNeighbour> neighbours, ITargetNeighbourFilter filter)
    {
        var targets = new List<AiCommandPossibleTarget>();
        foreach (var neighbour in neighbours)
            if (filter.Satisfied(neighbour, battle))
                targets.Add(new AiCommandPossibleTarget(neighbour.provinceId, battle));
        return targets;
    }
}
