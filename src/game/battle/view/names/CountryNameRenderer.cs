using System.Numerics;
using Clipper2Lib;
using MapRoom.Commands;

namespace MapRoom.BattleView;

/// <summary>
/// Writes each country's name across its land. The work is spread over frames and done anew at every turn, and after the
/// user's commands when land has changed hands.
/// </summary>
public sealed class CountryNameRenderer : AsyncDataInitializer<IProvincesSegmentsConfig, IProvincesRepository>
{
    private readonly IBattle _battle;
    private readonly IPlayersRepository _playersRepository;
    private readonly ICountriesRepository _countriesRepository;
    private readonly IAsyncProcessor _asyncProcessor;
    private readonly IMapGeneralConfig _mapConfig;
    private readonly Screen _screen;
    private readonly Dictionary<int, Path64> _provincesPolygons = [];
    private readonly List<CountryName> _countryNames = [];
    private readonly LabelRectangleSearch _search = new();
    private Routine? _labelGenerationRoutine;
    private bool _forceLabelsRegeneration;

    public CountryNameRenderer(IBattle battle, IBattleCommandsQueue commandsQueue, IPlayersRepository playersRepository,
        ICountriesRepository countriesRepository, IAsyncProcessor asyncProcessor, IMapGeneralConfig mapConfig, Screen screen)
    {
        _battle = battle;
        _playersRepository = playersRepository;
        _countriesRepository = countriesRepository;
        _asyncProcessor = asyncProcessor;
        _mapConfig = mapConfig;
        _screen = screen;
        battle.OnNewTurnStarted += AlignCountriesRegionsNames;
        battle.OnProvinceOwnerChanged += ProvinceOwnerChanged;
        commandsQueue.OnCommandsApplied += CommandsApplied;
    }

    /// <summary>Raised when a name has found a place or a better one.</summary>
    public event Action? OnChanged;

    public IReadOnlyList<CountryName> countryNames => _countryNames;

    public override IEnumerator LoadData(IProvincesSegmentsConfig segmentsConfig, IProvincesRepository provincesRepository)
    {
        for (var i = 0; i < _playersRepository.playersTotalWithGuerrilla; i++)
            _countryNames.Add(new CountryName(_playersRepository.GetPlayerAt(i).country.id));
        for (var i = 0; i < provincesRepository.provincesTotal; i++)
            if (provincesRepository.GetProvinceAt(i) is { isOcean: false, neutral: false, id: var land })
                _provincesPolygons[land] = CountryTerritory.ToPolygon(segmentsConfig.GetFor(land));
        AlignCountriesRegionsNames();
        yield break;
    }

    /// <summary>Without a window nobody reads the names.</summary>
    private void AlignCountriesRegionsNames()
    {
        _forceLabelsRegeneration = false;
        if (_screen.Device == null)
            return;
        if (_labelGenerationRoutine != null)
            _asyncProcessor.StopRoutine(_labelGenerationRoutine);
        _labelGenerationRoutine = _asyncProcessor.StartRoutine(UpdateCountryNameLabels());
    }

    private void ProvinceOwnerChanged(int previousOwnerId, int newOwnerId, int provinceId) =>
        _forceLabelsRegeneration |= _provincesPolygons.ContainsKey(provinceId);

    private void CommandsApplied()
    {
        if (_forceLabelsRegeneration && _playersRepository.userPlayer == _battle.currentPlayer)
            AlignCountriesRegionsNames();
    }

    private IEnumerator UpdateCountryNameLabels()
    {
        for (var i = 0; i < _countryNames.Count; i++)
        {
            _countryNames[i].SetRegions(FindRegions(_playersRepository.GetPlayerAt(i)));
            yield return null;
        }
        for (var isWorking = true; isWorking;)
        {
            isWorking = false;
            foreach (var name in _countryNames)
            {
                if (name.isCompleted)
                    continue;
                name.Improve(_search, GetText(name.countryId), _mapConfig.terrainScale);
                isWorking = true;
                yield return null;
            }
            OnChanged?.Invoke();
        }
    }

    private CountryRegion[] FindRegions(IPlayer player)
    {
        var polygons = new Paths64();
        for (var i = 0; i < player.provincesTotal; i++)
            if (_provincesPolygons.TryGetValue(player.GetProvinceAt(i), out var polygon))
                polygons.Add(polygon);
        return CountryTerritory.FindRegions(polygons, FindCapital(player));
    }

    private Vector2? FindCapital(IPlayer player)
    {
        foreach (var provinceId in player.ProvinceIds())
            if (_battle.GetProvinceBy(provinceId) is { isCapital: true, center: var center })
                return new Vector2(center.X, center.Z) / _mapConfig.terrainScale;
        return null;
    }

    private string GetText(int countryId) => (_countriesRepository.GetCountryBy(countryId)?.localizedName ?? "").ToCapitals();
}
