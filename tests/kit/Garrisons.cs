namespace MapRoom.Tests.Kit;

/// <summary>Makes a test of the real battle independent of the scenario's garrisons.</summary>
public static class Garrisons
{
    /// <summary>Replaces the user's troops in a province.</summary>
    public static void Station(this TestedGame game, TroopsUnitType type, int provinceId, int count = 1)
    {
        var user = game.Get<IPlayer>();
        user.army.RemoveTroopsFrom(provinceId);
        user.army.MoveUnitsTo(provinceId, [.. Enumerable.Range(0, count)
            .Select(_ => game.Get<ITroopsUnitsFactory>().CreateUnit(type, user.country.id, forUserPlayer: true)!)]);
    }
}
