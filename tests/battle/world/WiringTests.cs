using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class WiringTests
{
    /// <summary>A service bound only behind its own interface works, but is never saved, started or updated.</summary>
    [Fact]
    public void Every_service_of_a_battle_is_bound_in_each_role_that_it_has()
    {
        using var game = new TestedGame(battle: new BattleStart("Europe1939", EuropeNation.France));
        game.WaitUntil(() => !game.Get<LoadingController>().isLoading, "the battle has loaded");
        var services = game.Get<ServiceContainer>();

        string[] unbound =
        [
            .. FindUnbound<IBattleProgressChunk>(services), .. FindUnbound<IBattleProgressSaveEvent>(services),
            .. FindUnbound<IBattleTurnStartAction>(services), .. FindUnbound<IUpdatable>(services),
            .. FindUnbound<ILateUpdatable>(services),
        ];

        Assert.True(unbound.Length == 0, $"Bind these once, with BindInterfaces: {string.Join("; ", unbound)}");
    }

    /// <summary>Components are updated by their nodes.</summary>
    private static IEnumerable<string> FindUnbound<TRole>(ServiceContainer services) where TRole : class => services.ResolveAllOwn()
        .Where(service => service is not Component).OfType<TRole>().Except(services.ResolveOwn<TRole>())
        .Select(service => $"{service.GetType().Name} is not bound as {typeof(TRole).Name}");
}
