namespace MapRoom.ContentCheck;

/// <summary>Do the user's levels pay as many credits as the scenarios cost? Credits come from nowhere else and buy nothing else.</summary>
public sealed class LevelsPayForScenarios : IContentCheck
{
    private const string Address = "configs/level_up";

    public void Run(Pack pack, Faults faults)
    {
        var credits = pack.Get<UserLevelUpParameters>(Address).levels.Sum(level => level.creditsReward);
        var cost = pack.Scenarios.Sum(scenario => scenario.Parameters.price);
        faults.In(Address).Expect(credits == cost, $"the levels pay {credits} credits in all, but the scenarios cost {cost}");
    }
}
