namespace MapRoom.BattleView;

/// <summary>Marks that lie on provinces for a while. A province has one at most: the last.</summary>
public interface IProvincesMarks
{
    void Mark(IReadOnlyList<int> provincesIds, ProvinceMark mark);

    /// <param name="brightness">From 0, which leaves the province as it is, to 1.</param>
    void Shine(int provinceId, float brightness);

    void Unmark(IReadOnlyList<int> provincesIds);
}
