using MapRoom.Tests.Kit;
using static MapRoom.Playback.GameplayNotificationType;
using static MapRoom.Tests.Kit.EuropeNation;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

/// <summary>Each kind of news, with the action that causes it and the text that the player reads.</summary>
public sealed class NewsKindsTests
{
    private const int Belgium = 9, Slovakia = 16, Hungary = 17, Romania = 18, Italy = 24;
    private const int London = 24, Paris = 35, Lille = 36, Brussels = 37, Cologne = 51, Nancy = 54, Berlin = 84, Budapest = 133,
        BayOfBiscay = 277;

    private static readonly Dictionary<GameplayNotificationType, (Action<NewsBattle> Deed, string Text)> Kinds = new()
    {
        [UserResearchCompleted] = (Research, "Our scientists have completed their work on “Field training”."),
        [UserReinforcementsArrived] = (BuyTanks, "Tanks: 2 fresh units have reached Nancy."),
        [VolunteersSpawnAbility] = (CallVolunteers, "Volunteers have taken up arms in Paris."),
        [UserCapturedProvince] = (it => it.Garrison(Berlin).Attack(France, Berlin), "Berlin (the capital of Germany) is ours."),
        [UserLostProvince] = (it => it.Garrison(Paris).Attack(Germany, Paris), "Paris (our capital) has fallen to Germany."),
        [DestroyedCountry] = (it => it.Rules.PlayerOf(Poland).readiness = 0, "Poland has laid down its arms."),
        [UserLostInfantry] = (LoseSmallFight, "The fighting at Lille cost us 2 divisions."),
        [UserLostArtillery] = (LoseSmallFight, "The fighting at Lille cost us 1 artillery unit."),
        [UserLostAviation] = (it => it.Garrison(Lille, Infantry, Bomber).Attack(Germany, Lille),
            "The fighting over Lille cost us 1 squadron."),
        [UserLostFleet] = (it => it.Garrison(BayOfBiscay, Cruiser).Attack(Germany, BayOfBiscay, Battleship),
            "The fighting in the Bay of Biscay cost us 1 ship."),
        [UserImportantVictory] = (it => it.GreatBattle(France, Cologne), "We have won the battle of Cologne against Germany."),
        [UserImportantDefeat] = (it => it.GreatBattle(Germany, Lille), "Germany has won the battle of Lille against us."),
        [NeutralImportantBattle] = (it => it.War(Romania, Hungary).GreatBattle(Romania, Budapest),
            "Romania has won the battle of Budapest against Hungary."),
        [AllyImportantVictory] = (it => it.GreatBattle(UnitedKingdom, Cologne),
            "Our ally the United Kingdom has won the battle of Cologne against Germany."),
        [AllyImportantDefeat] = (it => it.GreatBattle(Germany, London),
            "Germany has won the battle of London against our ally the United Kingdom."),
        [EnemyImportantVictory] = (it => it.War(Germany, Hungary).GreatBattle(Germany, Budapest),
            "Our enemy Germany has won the battle of Budapest against Hungary."),
        [EnemyImportantDefeat] = (it => it.GreatBattle(Poland, Cologne),
            "Poland has won the battle of Cologne against our enemy Germany."),
        [CountryStartWarToUser] = (it => it.War(Italy, France), "Italy has declared war on us."),
        [AllianceStartWarToUser] = (it => it.Ally(Italy, Hungary).War(Italy, France),
            "A whole alliance has declared war on us: Italy and Hungary."),
        [CountryStartWarToUserAlly] = (it => it.War(Italy, UnitedKingdom),
            "Italy has declared war on our ally the United Kingdom. This war is ours too."),
        [AllianceStartWarToUserAlly] = (it => it.Truce(Germany, UnitedKingdom).War(Germany, UnitedKingdom),
            "A whole alliance has declared war on our ally the United Kingdom: Germany and Slovakia. This war is ours too."),
        [CountryLeftUserAlliance] = (it => it.Relations.ExitAlliance(UnitedKingdom), "The United Kingdom has left our alliance."),
        [CountryJoinUserAlliance] = (it => it.Ally(UnitedKingdom, Belgium), "Belgium has joined our alliance."),
        [CountryJoinEnemyAlliance] = (it => it.Ally(Germany, Italy),
            "Italy is now at war with us. It has joined the alliance of our enemies: Germany and Slovakia."),
        [EnemyCountryJoinAlliance] = (it => it.War(Italy, France).Ally(Hungary, Romania).Ally(Hungary, Italy),
            "A whole alliance is now at war with us: Hungary and Romania. Our enemy Italy has joined it."),
        [EnemyCountryMakeAllianceWithNeutralCountry] = (it => it.War(Italy, France).Ally(Hungary, Italy),
            "Hungary is now at war with us. It has concluded an alliance with our enemy Italy."),
        [GameplayNotificationType.LendedDivisionsReturned] = (LendToBritain,
            "The divisions we lent to the United Kingdom are back in Brest."),
        [CapturedCapitalAlly] = (it => it.Garrison(London).Attack(Germany, London),
            "The capital of our ally the United Kingdom has fallen to Germany."),
        [CapturedCapitalEnemy] = (it => it.Garrison(Berlin).Attack(Poland, Berlin),
            "The capital of our enemy Germany has fallen to Poland."),
        [CapturedCapitalNeutral] = (it => it.War(Romania, Hungary).Garrison(Budapest).Attack(Romania, Budapest),
            "The capital of Hungary has fallen to Romania."),
        [LowUserWarReadiness] = (it => StartTurnWith(it, readiness: 25.9f),
            "Our readiness for war is down to 25%. At zero the country surrenders."),
        [UserTruceExpired] = (it => it.Truce(France, Germany).Pass(1), "The truce with Germany has run out. We are at war again."),
        [AIStartWar] = (it => it.War(Romania, Hungary), "Romania has declared war on Hungary."),
        [AIStartAlliance] = (it => it.Ally(Hungary, Romania), "Hungary and Romania have concluded an alliance."),
        [GameplayNotificationType.UserGetProvincesFromDestroyedEnemy] = (LetBelgiumSurrender,
            "Belgium has surrendered and cedes Liège to us."),
        [ImmediatelyTechnologyAbility] = (
            it => it.Rules.Get<IUserImmediatelyTechnologyNotification>().TechnologyUnlocked(France, it.OpenTechnology),
            "Our scientists have mastered “Field training” without a day of research."),
        [GameplayNotificationType.ReadinessBonusAbility] =
            (LoseDefiantly, "Our defeat in the battle of Lille has only hardened our will: readiness rises by 0.96%."),
    };

    /// <summary>What the user did himself, or what is none of his business.</summary>
    private static readonly Dictionary<string, Action<NewsBattle>> NoNews = new()
    {
        ["the user declares war"] = it => it.War(France, Italy),
        ["an ally declares war"] = it => it.War(UnitedKingdom, Italy),
        ["the user finds an ally"] = it => it.Ally(France, Belgium),
        ["the user leaves his alliance"] = it => it.Relations.ExitAlliance(France),
        ["a country leaves another alliance"] = it => it.Relations.ExitAlliance(Slovakia),
        ["a truce of others ends"] = it => it.Truce(Germany, Poland).Pass(1),
        ["others fight a small fight"] = it => it.Garrison(Cologne, Infantry).Attack(Poland, Cologne),
        ["a sea changes hands"] = it => it.Garrison(BayOfBiscay).Attack(Germany, BayOfBiscay, Cruiser),
        ["the readiness is just high enough"] = it => StartTurnWith(it, readiness: 26),
    };

    public static TheoryData<GameplayNotificationType> AllKinds => [.. Enum.GetValues<GameplayNotificationType>()];

    public static TheoryData<string> AllSilentDeeds => [.. NoNews.Keys];

    [Theory]
    [MemberData(nameof(AllKinds))]
    public void Each_kind_is_made_by_its_deed_and_reads_as_a_sentence(GameplayNotificationType kind)
    {
        Assert.Equal(Kinds[kind].Text, Tell(kind, "en"));
        Assert.Matches(@"^[А-Я][^A-Za-z{}]+\.$", Tell(kind, "ru"));
    }

    [Theory]
    [MemberData(nameof(AllSilentDeeds))]
    public void Some_deeds_make_no_news(string deed)
    {
        using var battle = new NewsBattle();
        NoNews[deed](battle);
        Assert.DoesNotContain(battle.News, news => news.headerId.StartsWith("notifications/", StringComparison.Ordinal));
    }

    /// <summary>Whoever it comes by, a war against the user opens the popup like one that was declared on him.</summary>
    [Theory]
    [InlineData(CountryStartWarToUser)]
    [InlineData(CountryStartWarToUserAlly)]
    [InlineData(CountryJoinEnemyAlliance)]
    [InlineData(EnemyCountryJoinAlliance)]
    [InlineData(EnemyCountryMakeAllianceWithNeutralCountry)]
    public void Each_new_war_of_the_user_is_important(GameplayNotificationType kind)
    {
        using var battle = new NewsBattle();
        Kinds[kind].Deed(battle);

        var queue = battle.Rules.Get<IBattleNotificationsQueue>();
        var told = battle.Rules.Get<IGameplayNotificationsRepository>().GetInfoFor(kind);
        var news = queue.GetImportantNotificationAt(queue.newImportantNotificationsCount - 1);
        Assert.Equal((told.nameId, "war_declared"), (news.headerId, news.soundName));
    }

    [Theory]
    [InlineData("en", "Belgium has joined our alliance. This puts us at war with Italy and Hungary.")]
    [InlineData("ru", "Бельгия вступила в наш союз. Теперь мы воюем и против Италии и Венгрии.")]
    public void An_ally_tells_which_wars_it_brings_along(string language, string text)
    {
        using var battle = new NewsBattle(language);
        battle.Ally(Italy, Hungary).War(Italy, Belgium).War(Germany, Belgium).Ally(UnitedKingdom, Belgium);
        Assert.Equal(text, battle.TextsOf(CountryJoinUserAlliance).Single());
    }

    [Fact]
    public void A_great_defeat_is_told_in_place_of_its_losses_and_before_its_province()
    {
        using var battle = new NewsBattle();
        battle.GreatBattle(Germany, Lille);
        Assert.Equal(
            ["notifications/ID_USERIMPORTANTDEFEAT_NAME", "notifications/ID_USERLOSTPROVINCE_NAME"],
            battle.News.Select(news => news.headerId));
    }

    [Theory]
    [InlineData("en", "Lille has fallen to Germany. <color=#f2b75f>It is one of our mission’s goals.</color>")]
    [InlineData("ru", "Войска Германии заняли нашу провинцию Лилль. <color=#f2b75f>Она входит в цели задания.</color>")]
    public void A_lost_province_stands_out_if_the_mission_asks_for_it(string language, string text)
    {
        using var battle = new NewsBattle(language, ComputerBattle.Goal(new CaptureProvincesTaskParameters([Lille], shouldBeOwned: true)));
        battle.Garrison(Lille).Attack(Germany, Lille);
        Assert.Equal(text, battle.TextsOf(UserLostProvince).Single());
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_province_lost_to_a_retreat_is_told_at_the_next_turn_unless_it_is_retaken(bool isRetaken, int told)
    {
        using var battle = new NewsBattle();
        var lost = battle.LetRetreatFrom(Cologne);
        Assert.Equal(Germany, battle.Rules.OwnerOf(lost));
        if (isRetaken)
            battle.Attack(France, lost);

        battle.Rules.EndTurn();

        var queue = battle.Rules.Get<IBattleNotificationsQueue>();
        var important = Enumerable.Range(0, queue.newImportantNotificationsCount).Select(queue.GetImportantNotificationAt);
        Assert.Equal(told, important.Count(news => news.headerId == "notifications/ID_USERLOSTPROVINCE_NAME"));
    }

    [Fact]
    public void A_capital_is_none_for_its_conqueror()
    {
        using var battle = new NewsBattle();
        battle.Garrison(Berlin).Attack(Poland, Berlin).Garrison(Berlin).Attack(Germany, Berlin);
        Assert.Empty(battle.TextsOf(CapturedCapitalNeutral));
    }

    [Fact]
    public void Decimals_follow_the_language() => Assert.EndsWith("0,96%.", Tell(GameplayNotificationType.ReadinessBonusAbility, "ru"));

    private static string Tell(GameplayNotificationType kind, string language)
    {
        using var battle = new NewsBattle(language);
        Kinds[kind].Deed(battle);
        return battle.TextsOf(kind).First();
    }

    private static void LoseSmallFight(NewsBattle battle) => battle.Garrison(Lille, Tanks, FieldArtillery, Infantry).Attack(Germany, Lille);

    private static void StartTurnWith(NewsBattle battle, float readiness)
    {
        battle.Rules.Battle.userPlayer.readiness = readiness;
        battle.Pass(1);
    }

    /// <summary>France fights alone and has left it one province, so what it cedes does not depend on the armies.</summary>
    private static void LetBelgiumSurrender(NewsBattle battle)
    {
        battle.Relations.ExitAlliance(France);
        battle.War(Belgium, France).Garrison(Brussels).Attack(France, Brussels);
        battle.Rules.PlayerOf(Belgium).readiness = 0;
    }

    private static void Research(NewsBattle battle)
    {
        var technology = battle.OpenTechnology;
        battle.Rules.Get<IScienceInfoProvider>().StartResearch(technology.scienceTree, technology.index);
        battle.Pass(technology.duration);
    }

    private static void CallVolunteers(NewsBattle it)
    {
        var spawner = (VolunteersSpawner)it.Rules.Get<IVolunteersSpawner>();
        foreach (var provinceId in it.Rules.PlayerOf(France).GetAllProvinces(LandProvincesFilter.FILTER_ID))
            it.Garrison(provinceId, provinceId == Paris ? [] : [.. Enumerable.Repeat(Infantry, PlayerArmy.MAX_UNITS_IN_DIVISION)]);
        spawner.AddVolunteers(it.Rules.PlayerOf(France), Infantry, amount: 2);
        spawner.Perform();
    }

    private static void BuyTanks(NewsBattle battle)
    {
        battle.Rules.Get<IReinforcementsQueue>().Enqueue(ReinforcementsType.LandTroops, France, Tanks, unitsAmount: 2, Nancy);
        battle.Pass(1);
    }

    private static void LendToBritain(NewsBattle battle)
    {
        var france = battle.Rules.PlayerOf(France);
        var britain = battle.Rules.PlayerOf(UnitedKingdom);
        var division = battle.Rules.UnitsAt(Lille)[0];
        battle.Rules.Get<ILendedDivisionsDistributor>().PlaceLendedDivisions(britain, france, London, [division], lendingDuration: 1);
        battle.Pass(2);
    }

    private static void LoseDefiantly(NewsBattle battle)
    {
        battle.Rules.Get<IFatigueFactorsRepository>().AddOverrideFactors(France, ReadinessChangeAction.ImportantDefeat, factor: -0.5f);
        battle.GreatBattle(Germany, Lille);
    }
}
