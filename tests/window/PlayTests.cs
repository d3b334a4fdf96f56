using System.Drawing;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Window;

/// <summary>France's first mission, from the menu on, with the real mouse.</summary>
[Collection("Screens")]
public sealed class PlayTests : IDisposable
{
    private const string EndTurn = "BattleTurnItem/endTurnButton", CarryOut = "BattleTurnItem/applyMovesButton";
    private const int Lille = 36, Rouen = 27, Reims = 46, Nancy = 54, MaxTurns = 8;
    private static readonly Color Brass = Color.FromArgb(215, 176, 100), Blue = Color.FromArgb(63, 102, 144);

    private readonly PlayedWindow _game = new(isNewcomer: false);
    private bool _hasAnswered;

    private TestedGame Guide => _game.Guide;

    private IBattle Battle => Guide.Get<IBattle>();

    [WindowFact]
    public void A_player_gives_orders_buys_researches_negotiates_and_answers_an_event_or_an_offer()
    {
        GoToBattle();

        GiveOrder(Lille, Rouen, () => Array.ForEach([Lille, Rouen], _game.ClickProvince));
        GiveOrder(Reims, Nancy, () => _game.DragTroops(Reims, Nancy));
        _game.Click(CarryOut);
        WatchReplay();
        AssertThatItCosts(() => Battle.userPlayer.availableResources, Research);
        AssertThatItCosts(() => Battle.userPlayer.availableResources, BuyTroops);
        OfferTruce();
        do
            FinishTurn();
        while (!_hasAnswered && Battle.turnNumber < MaxTurns);

        Assert.True(_hasAnswered, "No event and no offer has come");
        _game.AssertStore(store => Assert.Empty(FindChunksUnlikeTheGuides(store))); // the frame rate changes nothing
        Assert.Empty(_game.ReadErrors());
    }

    public void Dispose() => _game.Dispose();

    private static Dictionary<string, byte[]> ReadChunks(Store store) => BattleProgressBlob
        .Read(new BattleProgressStorage(store, new Stub<IProfile>().Object).GetProgress()!)
        .ToDictionary(chunk => chunk.Id, chunk => chunk.State);

    private static void AssertThatItCosts(Func<int> purse, Action act)
    {
        var before = purse();
        act();
        Assert.True(purse() < before, $"{act.Method.Name} has cost nothing");
    }

    private IEnumerable<string> FindChunksUnlikeTheGuides(Store store)
    {
        var chunks = ReadChunks(store);
        return ReadChunks(Guide.Store).Where(chunk => !chunk.Value.SequenceEqual(chunks[chunk.Key])).Select(chunk => chunk.Key);
    }

    private void GoToBattle()
    {
        Guide.WaitForWindow("GdrpDialog");
        _game.Open("GdrpDialog/accept", "MainMenuWidget");
        _game.Open("MainMenuWidget/play", "ScenarioWidget");
        _game.Open("ScenarioWidget/startButton", "SelectMissionWidget");
        _game.Open("SelectMissionWidget/playButton", "StartBonusesWidget");
        _game.Open("StartBonusesWidget/start", "BattleHudWidget");
        WatchReplay();
    }

    /// <summary>The arrow lies between the two provinces and is as blue as their plates, which stood there before.</summary>
    private void GiveOrder(int source, int destination, Action give)
    {
        var before = _game.Look();
        var start = _game.PlaceOf(source);
        var end = _game.PlaceOf(destination);
        var between = Rectangle.FromLTRB(
            Math.Min(start.X, end.X), Math.Min(start.Y, end.Y), Math.Max(start.X, end.X), Math.Max(start.Y, end.Y));
        give();
        _game.CatchUp();
        _game.WaitToSee(picture => picture.CountNew(Blue, between, before) is > 200 and < 2000, "the order's arrow");
    }

    private void Research()
    {
        _game.Open("BattleScienceButton", "BattleScienceWidget");
        _game.Click("BattleScienceWidget/startButton");
        _game.Open("BattleScienceWidget/close", "BattleHudWidget");
    }

    private void BuyTroops()
    {
        _game.Open("BattleReinforcementsButton", "ReinforcementsSelectorWidget");
        _game.Open("ReinforcementsSelectorWidget/buyButton", "ProvinceSelectorWidget");
        _game.CatchUp();
        var middle = Guide.Get<IMapViewCamera>().GetWorldPointAtScreenViewport(0.5f, 0.5f);
        var bases = Guide.Get<ShadowedProvincesSegmentsRenderer>().shadowedProvinces;
        _game.ClickProvince(bases.MinBy(id => (Battle.GetProvinceBy(id).center - middle).Length()));
        Guide.WaitForWindow("ReinforcementsSelectorWidget");
        _game.Open("ReinforcementsSelectorWidget/close", "BattleHudWidget");
    }

    private void OfferTruce()
    {
        _game.Click("HudButtonsToggleGroup/openButton");
        _game.Open("HudButtonsToggleGroup/diplomacyButton", "DiplomacyWidget");
        _game.Click("DiplomacyWidget/tabs2"); // the strongest enemy, whoever is the strongest country
        _game.Open("DiplomacyWidget/actions/0", "DiplomacyAmountChooseWidget");
        _game.Open("DiplomacyAmountChooseWidget/close", "DiplomacyWaitingWidget");
        Guide.WaitForWindow("MessageDialog");
        _game.Open("MessageDialog/close", "DiplomacyWidget");
        _game.Open("DiplomacyWidget/close", "BattleHudWidget");
    }

    private void FinishTurn()
    {
        var turn = Battle.turnNumber;
        _game.WaitToSee(picture => picture.ShareOf(Brass, _game.BoundsOf(EndTurn)) > 0.5f, "the button for the end of the turn");
        _game.Open(EndTurn, "QuestionDialog");
        _game.Click("QuestionDialog/yes");
        Guide.WaitUntil(() => Battle.turnNumber > turn, "the others have moved");
        _game.SkipLongReplay();
        WatchReplay();
    }

    private void WatchReplay()
    {
        Guide.Pass(1);
        while (WaitForQuestion() is { } answer)
        {
            _hasAnswered |= Guide.TopWindow is not ("NotificationsWidget" or "SpecialTaskNotificationWidget");
            _game.Click(answer);
        }
        _game.CatchUp();
    }

    private string? WaitForQuestion()
    {
        Guide.WaitUntil(() => PlayedTurns.AnswerTo(Guide.TopWindow) != null || Guide.CanUserMove(), "the replay stops", seconds: 600);
        return PlayedTurns.AnswerTo(Guide.TopWindow);
    }
}
