using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class UserTurnEndProcessorTests
{
    private const int ProvinceWithoutTroops = 3, ProvinceWithIdleTroops = 8;

    /// <param name="answer">To the question about idle divisions.</param>
    [Theory]
    [InlineData(false, true, null, "turn ended", "tried False")]
    [InlineData(true, false, null, "turn ended", "tried False")]
    [InlineData(true, true, true, "turn ended", "tried True")]
    [InlineData(true, true, false, "look at 8", "tried True")]
    public void Asks_only_when_divisions_stand_idle(bool isTaught, bool hasIdleTroops, bool? answer, params string[] expected)
    {
        var diary = new List<string>();
        var idle = new Stub<IPlayerArmyTroops>()
            .Do(nameof(IPlayerArmyTroops.HasIdleUnitsIn), (TroopsBranch branch) => hasIdleTroops && branch == TroopsBranch.Navy);
        var army = new Stub<IPlayerArmy>()
            .With<IReadOnlyCollection<int>>(nameof(IPlayerArmy.troopsProvinces), [ProvinceWithoutTroops, ProvinceWithIdleTroops])
            .Do(nameof(IPlayerArmy.GetTroopsAt), (int province) => province == ProvinceWithIdleTroops ? idle.Object : null);
        var user = new Stub<IPlayer>().With(nameof(IPlayer.army), army.Object)
            .Do(nameof(IPlayer.FinishMoves), () => diary.Add("turn ended"));
        var gui = new Stub<IGuiEngine>().Do(nameof(IGuiEngine.ShowQuestionDialog),
            (string _, bool _, QuestionDialogClosedDelegate closed, string[] _) => closed(answer!.Value));
        var processor = new UserTurnEndProcessor(
            new Stub<IPlayersRepository>().With(nameof(IPlayersRepository.userPlayer), user.Object).Object,
            gui.Object,
            new Stub<IImportantProvincePointer>()
                .Do(nameof(IImportantProvincePointer.PointTo), (int province) => diary.Add($"look at {province}")).Object,
            new Stub<IStartTutorial>().With(nameof(IStartTutorial.completed), isTaught).Object);
        processor.OnTryEndTurn += hasUnusedDivisions => diary.Add($"tried {hasUnusedDivisions}");
        processor.FinishUserTurn();
        Assert.Equal(expected, diary);
    }
}
