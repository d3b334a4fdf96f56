using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>
/// France in 1939 with the real names and texts, and helpers for the actions that make news. Britain is its ally, Germany and
/// Slovakia are its enemies.
/// </summary>
public sealed class NewsBattle : IDisposable
{
    private readonly TextBook _texts = new(new ContentFolder(Folders.Content));

    public NewsBattle(string language = "en", ITaskInfo? victoryGoal = null)
    {
        _texts.SetLanguage(language);
        Rules = new EuropeBattle(EuropeNation.France, seed: 1, change: plan =>
        {
            plan.Installers.Add(new Bindings(BindTexts));
            plan.Config = plan.Config with { victoryGoal = victoryGoal ?? plan.Config.victoryGoal };
        });
    }

    public EuropeBattle Rules { get; }

    public ICountriesRelationsProvider Relations => Rules.Get<ICountriesRelationsProvider>();

    public IReadOnlyList<INotificationInfo> News => Rules.Get<IBattleNotificationsQueue>().GetPendingNotifications();

    public IScienceTechnologyInfo OpenTechnology => Rules.Get<IScienceRepository>().GetScienceFor(EuropeNation.France)
        .GetScienceTreeFor(TroopsUnitType.Infantry).allTechs.First(technology => technology.blockingTechs.Count == 0);

    public IEnumerable<string> TextsOf(GameplayNotificationType type)
    {
        var title = Rules.Get<IGameplayNotificationsRepository>().GetInfoFor(type).nameId;
        return News.Where(news => news.headerId == title).Select(news => _texts.Grammar.Apply(news.description));
    }

    public NewsBattle War(int aggressorId, int victimId) => Change(aggressorId, victimId, CountriesRelations.Enemy);

    public NewsBattle Ally(int oldMemberId, int newMemberId) => Change(newMemberId, oldMemberId, CountriesRelations.Ally);

    public NewsBattle Truce(int countryId, int otherId) => Change(countryId, otherId, CountriesRelations.Truce);

    public NewsBattle Pass(int turns)
    {
        for (; turns > 0; turns--)
            Rules.EndTurn();
        return this;
    }

    /// <summary>Leaves the province with these units alone, each one hit from its end.</summary>
    public NewsBattle Garrison(int provinceId, params TroopsUnitType[] types)
    {
        var owner = Rules.PlayerOf(Rules.OwnerOf(provinceId));
        owner.army.RemoveTroopsFrom(provinceId);
        owner.army.MoveUnitsTo(provinceId, [.. types.Select(type => CreateWornUnit(type, owner))]);
        return this;
    }

    /// <summary>Twelve fresh units come in the attacker's own turn and destroy a worn garrison.</summary>
    public NewsBattle Attack(int countryId, int provinceId, TroopsUnitType type = TroopsUnitType.Tanks)
    {
        while (Rules.Battle.currentPlayer.country.id != countryId)
            Rules.Battle.currentPlayer.FinishMoves();
        Rules.Order(BattleCommandType.Attack, source: -1, provinceId, Rules.Recruit(12, type));
        Rules.Apply();
        return this;
    }

    /// <summary>An attack in which enough units fall to make it important, whoever fights it.</summary>
    public NewsBattle GreatBattle(int winnerId, int provinceId) =>
        Garrison(provinceId, [.. Enumerable.Repeat(TroopsUnitType.Infantry, 6)]).Attack(winnerId, provinceId);

    /// <summary>In the user's turn a beaten enemy finds no way out but into the one empty province around it, which is returned.</summary>
    public int LetRetreatFrom(int provinceId)
    {
        var around = Rules.Battle.GetProvinceNeighbours(provinceId).Select(neighbour => neighbour.provinceId).ToArray();
        foreach (var neighbourId in around)
        {
            Rules.Battle.OccupyProvince(neighbourId, Rules.Battle.userPlayer);
            Garrison(neighbourId, TroopsUnitType.Infantry);
        }
        Garrison(around[^1]).Garrison(provinceId);
        Rules.PlayerOf(Rules.OwnerOf(provinceId)).army.MoveUnitsTo(provinceId, Rules.Recruit(2, TroopsUnitType.Tanks));
        Attack(Rules.Battle.userPlayer.country.id, provinceId, TroopsUnitType.Infantry);
        return around[^1];
    }

    public void Dispose() => Rules.Dispose();

    private NewsBattle Change(int countryId, int otherId, CountriesRelations relations)
    {
        Relations.ChangeRelations(countryId, otherId, relations, turns: 1);
        return this;
    }

    private IPlayerArmyTroopsUnit CreateWornUnit(TroopsUnitType type, IPlayer owner)
    {
        var unit = Rules.Get<ITroopsUnitsFactory>().CreateUnit(type, owner.country.id, owner == Rules.Battle.userPlayer)!;
        unit.ApplyDamage(unit.damageTillDeath - 1);
        return unit;
    }

    private void BindTexts(ServiceContainer container)
    {
        container.BindInstance<IInterpreter>(new LocalizationInterpreter(_texts));
        container.BindInstance<IGameLanguage>(new GameLanguage(_texts, new Store()));
        container.Bind<IProvincesLocalizator, ProvincesLocalizator>();
    }
}
