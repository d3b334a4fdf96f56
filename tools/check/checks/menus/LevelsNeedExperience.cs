namespace MapRoom.ContentCheck;

/// <summary>Does each level of the user need some experience? One without is reached again at every start.</summary>
public sealed class LevelsNeedExperience : IContentCheck
{
    private const string Address = "configs/level_up";

    public void Run(Pack pack, Faults faults)
    {
        foreach (var (index, level) in pack.Get<UserLevelUpParameters>(Address).levels.Index().Skip(1))
            faults.In(Address).At($"levels[{index}]").Expect(level.requiredExperience > 0, "requiredExperience must be more than 0");
    }
}
