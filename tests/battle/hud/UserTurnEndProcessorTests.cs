using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

public sealed class UserTurnEndProcessorTests
{
    /// <param name="answer">To the question about idle divisions.</param>
    [Theory]
    [InlineData(false, true, null, "turn ended", "tried False")]
    [InlineData(true, false, null, "turn ended", "tried False")]
    [InlineData(true, true, true, "turn ended", "tried True")]
    [InlineData(true, true, false, "look at 2", "tried True")]
    public void Asks_only_when_divisions_stand_idle(bool isTaught, bool hasIdleTroops, bool? answer, params string[] expected)
    {
        var plan = hasIdleTroops ? new SmallBattlePlan().Put(1, Fighter, Place.RedCapital) : new SmallBattlePlan();
        Assert.Equal(expected, EndTurn(plan, isTaught, answer));
    }

    private static List<string> EndTurn(SmallBattlePlan plan, bool isTaught, bool? answer)
    {
        var diary = new List<string>();
        var gui = new Stub<IGuiEngine>().Do(nameof(IGuiEngine.ShowQuestionDialog),
            (string _, bool _, QuestionDialogClosedDelegate closed, string[] _) => closed(answer!.Value));
        using var battle = plan.Begin();
        battle.Reds.OnMovesCompleted += () => diary.Add("turn ended");
        var processor = new UserTurnEndProcessor(
            battle.Reds,
            gui.Object,
            new Stub<IImportantProvincePointer>()
                .Do(nameof(IImportantProvincePointer.PointTo), (int province) => diary.Add($"look at {province}")).Object,
            new Stub<IStartTutorial>().With(nameof(IStartTutorial.completed), isTaught).Object);
        processor.OnTryEndTurn += hasUnusedDivisions => diary.Add($"tried {hasUnusedDivisions}");
        processor.FinishUserTurn();
        return diary;
    }
}
