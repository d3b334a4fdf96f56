using System.Text;

namespace MapRoom.Tests.Kit;

/// <summary>
/// A war of computer players on all sides, whose mission never ends. It listens to the log, so tests with it belong to the
/// collection "Screens".
/// </summary>
public sealed class ComputerWar : IDisposable
{
    public const int Germany = 10;

    private readonly UsersComputer _usersComputer;

    public ComputerWar(int seed, string scenario = "Europe1939", int userCountryId = Germany)
    {
        Europe = new EuropeBattle(userCountryId, seed, scenario, withComputerPlayers: true);
        _usersComputer = Europe.Get<ServiceContainer>().Create<UsersComputer>();
        QuietFronts = Europe.Get<ServiceContainer>().Create<QuietFronts>();
        Battle.OnProvinceOwnerChanged += (_, _, _) => ConquestsTotal++;
        Log.WriteTo(KeepErrors);
    }

    public EuropeBattle Europe { get; }

    public IBattle Battle => Europe.Battle;

    public IPlayersRepository Players => Europe.Get<IPlayersRepository>();

    public QuietFronts QuietFronts { get; }

    public int ConquestsTotal { get; private set; }

    /// <summary>Computer players survive their errors; a war must have none.</summary>
    public List<string> Errors { get; } = [];

    public T Get<T>() => Europe.Get<T>();

    /// <summary>Everybody moves once.</summary>
    public void PlayRound()
    {
        _usersComputer.PlayTurn();
        while (Battle.currentPlayer != Battle.userPlayer)
            Europe.RunFrames();
        QuietFronts.EndTurn();
    }

    public void PlayUntil(int turn)
    {
        while (Battle.turnNumber < turn)
            PlayRound();
    }

    public int CountProvincesOf(int countryId) => Europe.PlayerOf(countryId).GetProvincesCount("land");

    /// <summary>Every owner and every unit: equal for equal wars.</summary>
    public string Describe()
    {
        var text = new StringBuilder();
        var provinces = Get<IProvincesRepository>();
        for (var i = 0; i < provinces.provincesTotal; i++)
            text.Append(CultureInfo.InvariantCulture, $"{Battle.GetProvinceOwnerId(provinces.GetProvinceAt(i).id)}:")
                .AppendJoin(',', Europe.UnitsAt(provinces.GetProvinceAt(i).id).Select(unit => unit.os)).Append(' ');
        return text.ToString();
    }

    public void Dispose()
    {
        Log.WriteTo(_ => { });
        Europe.Dispose();
    }

    private void KeepErrors(string line)
    {
        if (line.StartsWith("ERROR", StringComparison.Ordinal))
            Errors.Add(line);
    }
}
