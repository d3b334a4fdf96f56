namespace MapRoom.Hud;

/// <summary>Marks the provinces that can be picked.</summary>
public interface IProvinceSelectorTargetsPointer
{
    void ShowAt(IReadOnlyList<int> provincesIds);

    void HideAt(IReadOnlyList<int> provincesIds);
}
