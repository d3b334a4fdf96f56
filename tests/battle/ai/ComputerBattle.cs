using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>Adds computer players to a small battle and records their orders.</summary>
internal static class ComputerBattle
{
    /// <summary>Each task is its name, a space and its parameters: "Attack 100:;50".</summary>
    public static SmallBattlePlan WithTasks(this SmallBattlePlan plan, int countryId, params string[] tasks)
    {
        plan.Assets["configs/ai_tasks"] = new AiTasksParameters([new AiTasksPreset("test", [.. tasks.Select(Read)])]);
        plan.Assets["configs/ai_behaviors"] = new AiPlayersBehaviorsParameters(
            [new ScenarioAiBehaviors(plan.Config.selectedScenarioId, [new CountryBehaviorPreset(countryId, "test")])]);
        plan.Layers |= BattleLayers.Computers;
        return plan;
    }

    /// <summary>The fleet preset "fleet". Each action is its name, a space and its weight.</summary>
    public static SmallBattlePlan WithFleetActions(this SmallBattlePlan plan, params string[] actions)
    {
        var weighted = actions.Select(Read)
            .Select(action => new AiNavyActionParams(action.name, int.Parse(action.parameters, CultureInfo.InvariantCulture)));
        plan.Assets["configs/ai_navy_actions"] =
            new AiNavyActionsParameters([new AiNavyActionPresetParameters("fleet", [.. weighted])]);
        return plan;
    }

    public static SmallBattlePlan Fleet(this SmallBattlePlan plan, int destroyers, int countryId, int seaId) =>
        plan.Give(seaId, countryId).Put(destroyers, TroopsUnitType.Destroyer, seaId);

    /// <summary>The user wins when he takes the province.</summary>
    public static SmallBattleConfig MissionToTake(int provinceId) =>
        new() { victoryGoal = Goal(new CaptureProvincesTaskParameters([provinceId], shouldBeOwned: true)) };

    /// <summary>The computers read no more of a goal than its parameters.</summary>
    public static ITaskInfo Goal<T>(T parameters) where T : class =>
        new Stub<ITaskInfo<T>>().With(nameof(ITaskInfo<>.parameters), parameters).Object;

    /// <summary>The user passes; everybody else plays.</summary>
    public static List<string> PlayTurn(this SmallBattle battle) => battle.WriteOrders(() =>
    {
        battle.Battle.userPlayer.FinishMoves();
        for (var frame = 0; battle.Battle.currentPlayer != battle.Battle.userPlayer; frame++)
        {
            Assert.True(frame < 100, "The computer players don't come to an end");
            battle.RunFrames();
        }
    });

    /// <summary>What is ordered meanwhile, as "Attack 4-3 x6".</summary>
    public static List<string> WriteOrders(this SmallBattle battle, Action play)
    {
        var orders = new List<string>();
        void Write(IBattleCommand command) =>
            orders.Add($"{command.type} {command.sourceProvinceId}-{command.destinationProvinceId} x{command.participants.Count}");

        battle.Get<IBattleCommandsQueue>().OnCommandAdded += Write;
        play();
        battle.Get<IBattleCommandsQueue>().OnCommandAdded -= Write;
        return orders;
    }

    private static AiTasksSettings Read(string task)
    {
        var parts = task.Split(' ');
        return new AiTasksSettings(parts[0], parts.Length > 1 ? parts[1] : "");
    }
}
