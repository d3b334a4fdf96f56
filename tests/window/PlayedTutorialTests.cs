using System.Drawing;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Window;

[Collection("Screens")]
public sealed class PlayedTutorialTests
{
    private static readonly Color Paper = Color.FromArgb(236, 226, 202);

    [WindowFact]
    public void From_an_empty_folder_the_mouse_alone_leads_through_the_tutorial_to_the_second_level()
    {
        using var game = new PlayedWindow(isNewcomer: true);
        game.Guide.WaitForWindow("GdrpDialog");
        game.Click("GdrpDialog/accept");
        game.Guide.WaitUntil(() => game.Guide.IsShown(TutorialDriver.Popup), "the tutorial begins", seconds: 60);

        while (game.Guide.WaitForLesson() is { } step)
            Follow(step, game);
        game.Guide.WaitForWindow("VictoryWidget");
        game.Open("VictoryWidget/leaveButton", "EndGameWidget");
        game.Open("EndGameWidget/close", "UserLevelUpConfirmationWidget");
        game.Open("UserLevelUpConfirmationWidget/take", "MainMenuWidget");

        game.AssertStore(store =>
            Assert.True(new UserProfile(new LocalDisk(store)) is { startTutorialCompleted: true, userLevel: 2, creditsTotal: > 0 }));
        Assert.Empty(game.ReadErrors());
    }

    private static void Follow(ITutorialStep step, PlayedWindow game)
    {
        game.Guide.Pass(0.1f);
        game.WaitToSee(picture => picture.ShareOf(Paper, game.BoundsOf(TutorialDriver.Popup)) > 0.5f, step.descriptionLocalizationId);
        step.FollowLesson(game.Click, game.ClickProvince);
        game.Guide.WaitUntil(() => game.Guide.TutorialStep() != step, $"{step.descriptionLocalizationId} ends");
    }
}
