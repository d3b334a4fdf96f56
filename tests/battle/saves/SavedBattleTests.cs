using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class SavedBattleTests
{
    private readonly Store _store = new();

    [Fact]
    public void A_battle_goes_on_as_it_was_saved()
    {
        using var battle = Begin();
        battle.Battle.OccupyProvince(Place.Marsh, battle.Reds);
        battle.UnitsAt(Place.BlueBorder)[0].ApplyDamage(20);
        battle.UnitsAt(Place.RedBorder)[0].SetMoved();
        battle.Reds.readiness = 61.5f;
        battle.EndTurn();
        battle.Get<IBattleCommandsQueue>().AddCommand(new BattleCommand(
            BattleCommandType.Attack, battle.Battle, Place.RedBorder, Place.BlueBorder, [.. battle.UnitsAt(Place.RedBorder).Take(2)]));
        battle.RunFrames();
        var saved = battle.StateOf();

        using var restored = Begin();

        Assert.Equal(saved, restored.StateOf());
        Assert.Equal((2, 61.5f, 40), (restored.Battle.turnNumber, restored.Reds.readiness, restored.Reds.availableResources));
        Assert.Equal(2, restored.Get<IBattleCommandsQueue>().GetCommandAt(0).participants.Count);
        Assert.True(restored.Battle.IsUserProvince(Place.Marsh));
    }

    [Fact]
    public void A_unit_that_has_moved_gets_no_new_moves_from_a_restart()
    {
        using var battle = Begin();
        var unit = battle.UnitsAt(Place.RedBorder)[0];
        var fullMoves = unit.movePoints;
        unit.SetMoved();
        battle.Reds.availableResources++;
        battle.RunFrames();

        using var restored = Begin();

        Assert.Equal([fullMoves - 1, fullMoves, fullMoves], restored.UnitsAt(Place.RedBorder).Select(found => found.movePoints));
    }

    [Fact]
    public void An_order_is_saved_again_when_its_troops_change()
    {
        using var battle = Begin();
        var units = battle.UnitsAt(Place.RedBorder);
        var order = new BattleCommand(BattleCommandType.Attack, battle.Battle, Place.RedBorder, Place.BlueBorder, units);
        battle.Get<IBattleCommandsQueue>().AddCommand(order);
        battle.Reds.availableResources++;
        battle.RunFrames();

        order.ReplaceParticipantsBy([units[1]]);
        battle.RunFrames();

        using var restored = Begin();
        Assert.Equal(units[1].id, Assert.Single(restored.Get<IBattleCommandsQueue>().GetCommandAt(0).participants).id);
    }

    /// <summary>Each damage is done to the stored state of a played battle.</summary>
    [Theory]
    [InlineData("cut in half")]
    [InlineData("without its last byte")]
    [InlineData("one bit flipped")]
    [InlineData("a huge count, no fingerprint")]
    [InlineData("emptied")]
    [InlineData("zeros, no fingerprint")]
    [InlineData("random bytes, no fingerprint")]
    [InlineData("an older layout, no fingerprint")]
    [InlineData("a province far off the map, no fingerprint")]
    [InlineData("an unknown owner, no fingerprint")]
    [InlineData("an owner who does not know it, no fingerprint")]
    [InlineData("province 999, no fingerprint")]
    [InlineData("an order into the void, no fingerprint")]
    [InlineData("experience that would overflow, no fingerprint")]
    [InlineData("a lost chunk, no fingerprint")]
    public void A_damaged_battle_starts_anew_after_a_word_to_the_player(string damage)
    {
        using (var battle = Begin())
        {
            battle.Battle.OccupyProvince(Place.Marsh, battle.Reds);
            battle.EndTurn();
            battle.RunFrames();
        }
        Damage(damage);

        using var damaged = Begin(mayFail: true);
        var game = Restart(damaged);

        Assert.Equal(["battle/ID_SAVED_BATTLE_DAMAGED"], damaged.Dialogs.Shown);
        Assert.Equal([nameof(IGame.LoadRegime)], game.Calls);
        Assert.Null(_store.GetBytes("__LBPS"));
        using var fresh = Begin();
        Assert.Equal(1, fresh.Battle.turnNumber);
        Assert.Empty(Restart(fresh).Calls);
        fresh.EndTurn();
        fresh.RunFrames();
        Assert.NotNull(_store.GetBytes("__LBPS"));
    }

    [Fact]
    public void Only_what_happens_in_a_stored_battle_is_saved_and_once_a_frame()
    {
        using var battle = Begin();
        battle.RunFrames();
        Assert.Null(_store.GetBytes("__LBPS"));

        battle.Reds.availableResources += 5;
        battle.Reds.availableResources += 5;
        Assert.Null(_store.GetBytes("__LBPS"));
        battle.RunFrames();
        var saved = _store.GetBytes("__LBPS");
        Assert.NotNull(saved);
        battle.RunFrames();
        Assert.Same(saved, _store.GetBytes("__LBPS"));

        battle.Reds.availableResources += 5;
        battle.Get<IBattleProgressStorage>().Clear();
        battle.RunFrames();
        Assert.Null(_store.GetBytes("__LBPS"));
    }

    [Fact]
    public void A_part_that_cannot_be_saved_is_reported_and_tried_again_with_the_next_change()
    {
        var isBroken = false;
        var chunk = new Stub<IBattleProgressChunk>().With(nameof(IBattleProgressChunk.progressChunkId), "broken")
            .Do(nameof(IBattleProgressChunk.GetInternalProgressChunkState),
                () => isBroken ? throw new InvalidOperationException("it is broken") : Array.Empty<byte>());
        using var battle = Begin(mayFail: true);
        battle.Get<IBattleProgressFile>().AddBattleProgressChunk(chunk.Object);
        battle.Reds.availableResources += 5;
        battle.RunFrames();
        var saved = _store.GetBytes("__LBPS");

        isBroken = true;
        battle.Reds.availableResources += 5;
        battle.RunFrames(10);
        Assert.Single(battle.Errors);
        Assert.Same(saved, _store.GetBytes("__LBPS"));
        Assert.NotNull(battle.Get<IBattleProgressStorage>().savingProblem);

        isBroken = false;
        battle.Reds.availableResources += 5;
        battle.RunFrames();
        Assert.NotSame(saved, _store.GetBytes("__LBPS"));
        Assert.Null(battle.Get<IBattleProgressStorage>().savingProblem);
    }

    [Fact]
    public void What_changes_among_the_moves_of_the_others_is_saved_with_the_next_turn()
    {
        using var battle = Begin();
        battle.Reds.availableResources += 5;
        battle.RunFrames();
        var saved = _store.GetBytes("__LBPS");

        battle.Reds.FinishMoves();
        battle.Reds.availableResources += 5;
        battle.RunFrames();
        Assert.Same(saved, _store.GetBytes("__LBPS"));

        battle.EndTurn();
        battle.RunFrames();
        Assert.NotSame(saved, _store.GetBytes("__LBPS"));
    }

    [Fact]
    public void A_lost_battle_leaves_nothing_to_continue()
    {
        using var battle = Begin();
        battle.Reds.availableResources += 5;

        foreach (var province in (int[])[Place.RedPort, Place.RedCapital, Place.RedBorder])
            battle.Battle.OccupyProvince(province, battle.Blues);
        battle.Reds.availableResources += 5;
        battle.RunFrames();

        Assert.False(_store.Has("__LBM") || _store.Has("__LBPS"));
    }

    [Fact]
    public void A_battle_saved_with_other_players_is_not_restored()
    {
        using (var battle = Begin())
        {
            battle.EndTurn();
            battle.RunFrames();
        }

        using var other = Begin(new SmallBattleConfig { userCountryId = Nation.Green }, mayFail: true);

        Assert.Equal(1, other.Battle.turnNumber);
        Assert.NotEmpty(Restart(other).Calls);
    }

    [Fact]
    public void Nobody_judges_a_battle_while_it_is_being_restored()
    {
        var goal = new Stub<ITask>();
        var config =
            new SmallBattleConfig { victoryGoal = new Stub<ITaskInfo>().With(nameof(ITaskInfo.CreateBattleTask), goal.Object).Object };
        using (var battle = Begin(config))
        {
            battle.EndTurn();
            battle.RunFrames();
        }

        goal.Calls.Clear();
        using var restored = Begin(config);

        Assert.DoesNotContain(nameof(ITask.IsConditionPerformed), goal.Calls);
        restored.Reds.availableResources += 5;
        Assert.Contains(nameof(ITask.IsConditionPerformed), goal.Calls);
    }

    /// <summary>Older battles lack the last number of a unit, the country that raised it.</summary>
    [Fact]
    public void A_unit_of_an_older_battle_belongs_to_its_holder()
    {
        using var battle = Begin();
        var saved = battle.UnitsAt(Place.BlueBorder)[0].GetInternalState();

        var restored = battle.Get<ITroopsUnitsFactory>().CreateUnit(TroopsUnitType.Tanks, Nation.Blue, saved[..^sizeof(int)]);

        Assert.Equal(saved, restored!.GetInternalState());
    }

    private SmallBattle Begin(SmallBattleConfig? config = null, bool mayFail = false) =>
        new SmallBattlePlan { Config = config ?? new(), MayFail = mayFail }
        .Put(3, TroopsUnitType.Infantry, Place.RedBorder).Put(1, TroopsUnitType.Bomber, Place.RedCapital)
        .Put(2, TroopsUnitType.Tanks, Place.BlueBorder).Put(1, TroopsUnitType.Cruiser, Place.EastSea)
        .SavedIn(_store).Begin();

    private static Stub<IGame> Restart(SmallBattle battle)
    {
        battle.Get<BattleRegimeStartActionsChain>().RunActions();
        battle.RunFrames();
        return battle.Get<Stub<IGame>>();
    }

    private static byte[] Ints(params int[] numbers) => SavedState.Write(writer => Array.ForEach(numbers, writer.Write));

    private static byte[] Change(byte[] state, string id, Func<byte[], byte[]?> change) => SavedBattle.ChangeChunk(state, id, change);

    private void Damage(string kind)
    {
        var state = _store.GetBytes("__LBPS")!;
        if (kind.EndsWith("no fingerprint", StringComparison.Ordinal))
            _store.Remove("__LBPF");
        _store.Set("__LBPS", kind.Split(',')[0] switch
        {
            "cut in half" => state[..(state.Length / 2)],
            "without its last byte" => state[..^1],
            "one bit flipped" => [.. state[..100], (byte)(state[100] ^ 4), .. state[101..]],
            "a huge count" => [255, 255, 255, 127, .. state[4..]],
            "emptied" => [],
            "zeros" => new byte[state.Length],
            "random bytes" => Enumerable.Range(1, 2000).Select(number => (byte)(number * number * 31 / 7)).ToArray(),
            "an older layout" => SavedState.Write(writer =>
            {
                writer.Write(1);
                writer.Write("players");
                writer.WriteBlock([1, 0, 0, 0, 7]);
            }),
            "a province far off the map" => SavedState.Write(writer =>
            {
                writer.Write(1);
                writer.Write("players");
                writer.WriteBlock([16, 0, 0, 0, .. Ints(0, 1, 2_000_000_000, 0)]);
            }),
            "an unknown owner" => Change(state, "battle", chunk => [.. chunk[..4], .. Ints(77), .. chunk[8..]]),
            "an owner who does not know it" => Change(state, "battle", chunk => [.. chunk[..4], .. Ints(Nation.Blue), .. chunk[8..]]),
            "experience that would overflow" => Change(state, "experience", chunk => [.. chunk[..^4], .. Ints(int.MaxValue)]),
            "province 999" => Change(state, "players", chunk => [.. chunk[..12], .. Ints(999), .. chunk[16..]]),
            "an order into the void" => Change(
                state, "commands", _ => Ints(1, (int)BattleCommandType.Attack, 999, -1, 1, (int)TroopsUnitType.Infantry)),
            "a lost chunk" => Change(state, "countries_relations", _ => null),
            _ => throw new ArgumentOutOfRangeException(nameof(kind), kind, null),
        });
    }
}
