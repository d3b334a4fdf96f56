using MapRoom.Tests.Kit;
using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class ScienceWindowTests
{
    private const string Window = "BattleScienceWidget";
    private const int SovietUnion = 15;

    private static readonly ScienceTreeType[] Tabs =
    [
        ScienceTreeType.Infantry, ScienceTreeType.Enginery, ScienceTreeType.Artillery, ScienceTreeType.Aviation,
        ScienceTreeType.Fleet, ScienceTreeType.Science, ScienceTreeType.Economy, ScienceTreeType.Diplomacy,
    ];

    [Fact]
    public void A_research_is_paid_once_and_ends_when_the_window_said_also_across_a_restart()
    {
        using var first = OpenWindow(France);
        var user = first.Get<IPlayer>();
        var resources = user.availableResources;
        var price = NumberAt(first, "priceText");
        var turns = NumberAt(first, "timeText");
        first.Click($"{Window}/startButton");

        Assert.Equal((resources - price, resources - price), (user.availableResources, NumberAt(first, "resourcesText")));
        Assert.Equal(("1", "0%"), (first.TextOf($"{Window}/scienceLevelText"), first.TextOf(Card(1, 2))));
        AssertRefuses(first, "Research is under way.");
        first.Store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        first.Dispose();

        using var game = new TestedGame(first.Store);
        game.WaitForBattle();
        for (; turns > 0; turns--)
        {
            Open(game);
            Assert.Equal(turns, NumberAt(game, "timeText"));
            game.Press(Key.Escape);
            game.EndTurn();
        }
        Open(game);
        AssertRefuses(game, "Already researched.");
        Assert.True(game.IsShown($"{Card(1, 2)}/researchedMark"));
    }

    [Fact]
    public void The_window_says_what_stands_in_the_way()
    {
        using var game = OpenWindow(Poland);
        var price = NumberAt(game, "priceText");
        game.Click(Card(2, 1));
        AssertRefuses(game, "Requires Field training.");
        game.Click(Card(3, 2));
        AssertRefuses(game, "Requires Automatic weapons or Anti-tank guns.");

        game.Get<IPlayer>().availableResources = price - 1;
        game.Click(Card(1, 2));
        AssertRefuses(game, "Not enough resources.");

        game.Get<IPlayer>().availableResources = price;
        game.Click(Card(2, 1));
        game.Click(Card(1, 2));
        game.Click($"{Window}/startButton");
        game.Get<IPlayer>().availableResources = 1000;
        game.Click($"{Window}/scienceTreeButtons1");
        AssertRefuses(game, "All your researchers are busy. Wait for a project to finish.");
    }

    [Fact]
    public void The_details_show_a_whole_unit_in_rows_and_anything_else_as_a_text()
    {
        using var game = OpenWindow(France);
        game.Click($"{Window}/scienceTreeButtons1");
        game.Click(Card(3, 1));
        OpenDetails(game);
        Assert.Equal("Medium tanks", game.TextOf("DetailedInfoWidget/nameLable"));
        Assert.Matches(@"Attack on tanks \d+ \(\+\d\)", game.TextOf("DetailedInfoWidget/militaryParametersParent"));
        game.Click("DetailedInfoWidget/close");

        game.Click($"{Window}/scienceTreeButtons6");
        OpenDetails(game);
        Assert.Equal("Income grows by 4%", game.TextOf("DetailedInfoWidget/simpleParameters"));
        Assert.False(game.IsShown("DetailedInfoWidget/militaryParametersParent"));
    }

    [Theory]
    [InlineData(Germany, "en")]
    [InlineData(Germany, "ru")]
    [InlineData(UnitedKingdom, "ru")]
    [InlineData(SovietUnion, "ru")]
    public void Every_technology_can_be_read(int country, string language)
    {
        using var game = OpenWindow(country, "Europe1944", language);
        var science = game.Get<IScienceRepository>().GetScienceFor(country);
        var cutTexts = new HashSet<string>();
        foreach (var (tab, tree) in Tabs.Index())
            foreach (var technology in science.GetScienceTree(tree).allTechs)
            {
                game.Click($"{Window}/scienceTreeButtons{tab}");
                game.Click(Card(technology.linePosition, technology.columnPosition));
                var name = Wording.Of(technology.nameId);
                Assert.Equal((name, name), (game.TextOf($"{Window}/improvementLable"), HintOf(game, technology)));
                OpenDetails(game);
                cutTexts.UnionWith(CutTexts.In(game.ControlAt(Window)).Concat(CutTexts.In(game.ControlAt("DetailedInfoWidget"))));
                game.Click("DetailedInfoWidget/close");
            }

        Assert.Empty(cutTexts);
    }

    /// <summary>Where lines run into each other, nobody can tell which technology needs which.</summary>
    [Theory]
    [InlineData(Germany)]
    [InlineData(UnitedKingdom)]
    [InlineData(SovietUnion)]
    public void Connections_may_cross_but_never_share_a_stretch(int country)
    {
        const int thickness = 8;
        using var game = OpenWindow(country);
        for (var tab = 0; tab < Tabs.Length; tab++)
        {
            game.Click($"{Window}/scienceTreeButtons{tab}");
            game.Pass(0.1f);
            var lines = game.ControlAt($"{Window}/connectLinesParent").GetChildren().Where(line => line.Visible).Select(PlaceOf).ToArray();
            Assert.NotEmpty(lines);
            Assert.All(lines.Index(), line => Assert.DoesNotContain(lines[..line.Index], other =>
                Rectangle.Intersect(line.Item, other) is var common && Math.Max(common.Width, common.Height) > thickness));
        }
    }

    [Fact]
    public void Troops_take_their_new_figure_on_the_map_and_on_the_march()
    {
        using var game = OpenWindow(France);
        game.Press(Key.Escape);
        var science = game.Get<IScienceRepository>().GetScienceFor(France);
        var figures = game.Get<ITroopsUnits3DModelsBuffer>();
        var province = game.Get<IPlayer>().army.troopsProvinces
            .First(id => game.Get<IProvinceTroopsInfoProvider>().GetTroopsInfoAt(id).unitType == TroopsUnitType.Infantry);
        var old = figures.GetModelFor(TroopsSetType.Allies, TroopsUnitType.Infantry, unitLevel: 1);
        figures.ReleaseModel(old);
        var item = game.Get<BattleWorldView>().troopsItems.First(item => item.provinceId == province);
        var standing = item.model;

        science.StartResearch(ScienceTreeType.Infantry, technologyIndex: 4);
        for (var turns = science.GetScienceTree(ScienceTreeType.Infantry).GetTechnologyWith(4).duration; turns > 0; turns--)
            science.IncreaseProgress();
        Assert.Same(standing, item.model);
        game.Get<ICinema>().Play(userActionsClips: true, withAnimations: false, default);
        game.WaitForUser();

        Assert.NotSame(standing, item.model);
        Assert.NotSame(old.model, figures.GetModelFor(TroopsSetType.Allies, TroopsUnitType.Infantry, unitLevel: 2).model);
    }

    /// <summary>Lines stand upright until they are drawn.</summary>
    private static Rectangle PlaceOf(Widget line)
    {
        var size = line.Bounds.Size;
        var centre = line.ToGlobal(size / new Point(2));
        if (Math.Abs(MathF.Sin(MathHelper.ToRadians(line.Rotation))) > 0.5f)
            size = new Point(size.Y, size.X);
        return new Rectangle(centre - size / new Point(2), size);
    }

    private static string HintOf(TestedGame game, IScienceTechnologyInfo technology) =>
        Wording.Of(game.ControlAt(Card(technology.linePosition, technology.columnPosition)).Tooltip[1..]);

    private static TestedGame OpenWindow(int country, string scenario = "Europe1939", string language = "en")
    {
        var game = new TestedGame(battle: new BattleStart(scenario, country));
        game.Get<TextBook>().SetLanguage(language);
        game.WaitForBattle();
        Open(game);
        return game;
    }

    private static void Open(TestedGame game)
    {
        game.Click("BattleHudWidget/BattleScienceButton");
        game.WaitForWindow(Window);
    }

    private static void OpenDetails(TestedGame game)
    {
        game.Click($"{Window}/infoButton");
        game.WaitForWindow("DetailedInfoWidget");
    }

    private static void AssertRefuses(TestedGame game, string reason) =>
        Assert.Equal((reason, false), (game.TextOf($"{Window}/statusText"), game.IsEnabled($"{Window}/startButton")));

    private static string Card(int line, int column) => $"{Window}/linesParent/{line - 1}/elementsButtons{column - 1}";

    private static int NumberAt(TestedGame game, string label) =>
        int.Parse(game.TextOf($"{Window}/{label}").Split(' ')[0], CultureInfo.InvariantCulture);
}
