using MapRoom.Meta;

namespace MapRoom.ContentCheck;

/// <summary>Does each level of the user need some experience? One without is reached again at every start.</summary>
public sealed class LevelsNeedExperience : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) =>
        from level in pack.Get<UserLevelUpParameters>("configs/level_up").levels.Index().Skip(1)
        where level.Item.requiredExperience <= 0
        select $"configs/level_up.json: levels[{level.Index}].requiredExperience is {level.Item.requiredExperience}, expected more than 0";
}
