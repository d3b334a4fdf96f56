namespace MapRoom.Ai;

/// <summary>Finds the neighbours of a province that a task may choose from.</summary>
public interface ITargetProvincesSelector
{
    IReadOnlyList<AiCommandPossibleTarget> SelectNeighbourTargetsFor(IProvince province, ITargetNeighbourFilter filter);

    IReadOnlyList<AiCommandPossibleTarget> SelectNeighbourTargetsFor(int provinceId, ITargetNeighbourFilter filter);
}
