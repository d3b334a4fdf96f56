namespace MapRoom.Tests.Kit;

/// <summary>A war of computer players in which the invariants are checked after every round.</summary>
public static class CheckedWar
{
    /// <summary>The seed also chooses the scenario and the user's country.</summary>
    public static void Play(int seed, int turns)
    {
        var start = AllMissions.Choose(seed);
        using var war = new ComputerWar(seed, start.scenarioId, start.countryId);
        try
        {
            while (war.Battle.turnNumber <= turns)
            {
                war.PlayRound();
                BattleInvariants.Check(war.Get<ServiceContainer>());
            }
        }
        catch (Exception error)
        {
            throw new InvalidOperationException($"{start.scenarioId}, country {start.countryId}, turn {war.Battle.turnNumber}", error);
        }
    }
}
