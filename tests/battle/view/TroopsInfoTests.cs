using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class TroopsInfoTests
{
    [Theory]
    [InlineData(TroopsUnitType.Tanks, TroopsUnitType.Infantry, TroopsUnitType.Infantry, TroopsUnitType.Tanks, TroopsUnitType.Tanks)]
    [InlineData(TroopsUnitType.Infantry, TroopsUnitType.FieldArtillery, TroopsUnitType.Infantry)]
    [InlineData(TroopsUnitType.Bomber, TroopsUnitType.Bomber, TroopsUnitType.Fighter)]
    [InlineData(TroopsUnitType.Infantry, TroopsUnitType.Infantry, TroopsUnitType.Infantry, TroopsUnitType.Infantry, TroopsUnitType.Tanks,
        TroopsUnitType.Tanks)]
    [InlineData(TroopsUnitType.Battleship)]
    public void The_most_numerous_type_stands_for_all(TroopsUnitType expected, params TroopsUnitType[] units) =>
        Assert.Equal(expected, ProvinceTroopsInfo.GetUnitTypeForViews(units.Length, index => units[index]));

    [Fact]
    public void Troops_are_told_as_the_user_may_see_them()
    {
        using var battle = new SmallBattlePlan().Put(2, TroopsUnitType.Infantry, Place.RedBorder)
            .Put(3, TroopsUnitType.Fighter, Place.RedBorder)
            .Put(4, TroopsUnitType.Tanks, Place.BlueCapital).Begin();
        var selected = new Stub<ISelectedProvince>().With(nameof(ISelectedProvince.id), -1);
        var provider = new ProvinceTroopsInfoProvider(battle.Get<IPlayersRepository>(), battle.Get<IProvinceInfoAccessProvider>(),
            selected.Object, battle.Get<IBattleCommandsQueue>());

        var mine = provider.GetTroopsInfoAt(Place.RedBorder);
        Assert.Equal((TroopsUnitType.Infantry, 2, 85, true, true),
            (mine.unitType, mine.unitsAbsoluteAmount, mine.os, mine.showTroopsStrength, mine.provinceHasAirTroops));
        Assert.False(provider.GetTroopsInfoAt(Place.BlueCapital).showTroopsStrength);
        Assert.Same(ProvinceTroopsInfo.emptyProvinceTroopsInfo, provider.GetTroopsInfoAt(-1));

        selected.With(nameof(ISelectedProvince.id), Place.RedBorder).With(nameof(ISelectedProvince.activeTroopsBranch), TroopsBranch.Air);
        Assert.Equal(TroopsUnitType.Fighter, provider.GetTroopsInfoAt(Place.RedBorder).unitType);
    }

    [Fact]
    public void A_cancelled_order_refreshes_its_province_unless_it_is_selected()
    {
        using var battle = new SmallBattlePlan().Put(2, TroopsUnitType.Infantry, Place.RedBorder).Begin();
        var selected = new Stub<ISelectedProvince>().With(nameof(ISelectedProvince.id), -1);
        var queue = battle.Get<IBattleCommandsQueue>();
        var provider = new ProvinceTroopsInfoProvider(battle.Get<IPlayersRepository>(), battle.Get<IProvinceInfoAccessProvider>(),
            selected.Object, queue);
        var refreshed = new List<(int, bool)>();
        provider.OnProvinceTroopsInfoChanged += (province, _, isDataOnly) => refreshed.Add((province, isDataOnly));

        battle.Order(BattleCommandType.Relocate, Place.RedBorder, Place.RedCapital);
        queue.CancelCommandsFrom(Place.RedBorder);
        selected.With(nameof(ISelectedProvince.id), Place.RedBorder);
        battle.Order(BattleCommandType.Relocate, Place.RedBorder, Place.RedCapital);
        queue.CancelCommandsFrom(Place.RedBorder);

        Assert.Equal([(Place.RedBorder, false)], refreshed);
    }
}
