using System.Text;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Kit;

/// <summary>
/// The full game on the headless host with the AI on all sides. Any logged error fails the round. Myra's state is static, so tests
/// that use it belong to the collection "Screens".
/// </summary>
public sealed class ComputerWar : IDisposable
{
    private readonly TestedGame _game;
    private readonly UsersComputer _usersComputer;
    private readonly UserDecisionResolver _decisionResolver;

    /// <summary>A new war whose mission never ends.</summary>
    public ComputerWar(int seed, string scenario = "Europe1939", int userCountryId = Germany)
        : this(new TestedGame(battle: new BattleStart(scenario, userCountryId), seed: seed)) =>
        Get<IEndGameTracker>().SetGoals(new EndlessGoal(), new EndlessGoal());

    /// <summary>The battle that the game begins with.</summary>
    public ComputerWar(TestedGame game)
    {
        _game = game;
        _game.WaitForLoading();
        _usersComputer = Get<ServiceContainer>().Create<UsersComputer>();
        _decisionResolver = Get<ServiceContainer>().Create<UserDecisionResolver>();
        QuietFronts = Get<ServiceContainer>().Create<QuietFronts>();
        Battle.OnProvinceOwnerChanged += (_, _, province) => ConquestsTotal += Battle.IsWaterProvince(province) ? 0 : 1;
    }

    public IBattle Battle => Get<IBattle>();

    public IPlayersRepository Players => Get<IPlayersRepository>();

    public QuietFronts QuietFronts { get; }

    /// <summary>Of land; a sea changes hands whenever a fleet moves.</summary>
    public int ConquestsTotal { get; private set; }

    /// <summary>A country that has lost all but a few places out of reach stays at war, but nobody can fight it.</summary>
    public bool HasFront => Get<IProvincesRepository>().All().Any(province =>
        !province.isOcean && Battle.GetProvinceNeighbours(province.id).Any(neighbour =>
            Battle.GetProvinceOwnerId(neighbour.provinceId) is var owner && !Battle.IsWaterProvince(neighbour.provinceId)
            && Battle.AreInEnemiesRelations(owner, Battle.GetProvinceOwnerId(province.id))
            && neighbour.CanMoveTroopsFrom(province.id, owner, TroopsBranch.Land)));

    public T Get<T>() => _game.Get<T>();

    /// <summary>Everybody moves once.</summary>
    public void PlayRound() => PlayRound(_usersComputer.PlayTurn);

    /// <summary>The user only ends his turn.</summary>
    public void PlayRoundWithoutOrders() => PlayRound(Battle.userPlayer.FinishMoves);

    /// <summary>Otherwise the clips of all turns pile up behind the first window that waits for an answer.</summary>
    public void SkipReplay() =>
        _game.WaitUntil(() => Battle.userPlayer.isDestroyed || _game.HurryOn(), "the replay has ended", seconds: 120);

    public void PlayUntil(int turn)
    {
        while (Battle.turnNumber < turn)
            PlayRound();
    }

    /// <summary>A fingerprint of all owners and land units, for comparing wars.</summary>
    public string Describe()
    {
        var text = new StringBuilder();
        var provinces = Get<IProvincesRepository>();
        for (var i = 0; i < provinces.provincesTotal; i++)
        {
            var province = provinces.GetProvinceAt(i).id;
            text.Append(CultureInfo.InvariantCulture, $"{province} of {Battle.GetProvinceOwnerId(province)}:");
            for (var unit = 0; unit < Battle.GetProvinceTroops(province)?.GetUnitsTotal(TroopsBranch.Land); unit++)
                text.Append(CultureInfo.InvariantCulture, $" {Battle.GetProvinceTroops(province)!.GetUnitAt(unit, TroopsBranch.Land).os}");
            text.AppendLine();
        }
        return text.ToString();
    }

    public void Dispose() => _game.Dispose();

    private void PlayRound(Action playUsersTurn)
    {
        _decisionResolver.SettleWhatWaits();
        playUsersTurn();
        _game.WaitUntil(() => Battle.currentPlayer == Battle.userPlayer, "all computer players have moved");
        QuietFronts.EndTurn();
    }
}
