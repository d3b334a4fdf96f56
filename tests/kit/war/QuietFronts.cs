namespace MapRoom.Tests.Kit;

/// <summary>
/// Counts for how many turns in a row an army has stood beside an enemy who is much weaker, even with all who could come to his
/// help, with no fight in its province or from it. Fronts run over land; who stays at home behind the sea is not idle.
/// </summary>
public sealed class QuietFronts
{
    /// <summary>From here on the great land powers attack in about every third turn, or more often.</summary>
    private const float ClearSuperiority = 1.8f;

    private readonly IBattle _battle;
    private readonly IProvincesRepository _provinces;
    private readonly IProvincesNeighboursConfig _borders;
    private readonly int[] _quietTurns;
    private readonly HashSet<int> _foughtOver = [];
    private readonly Dictionary<int, int> _longestByCountry = [];

    public QuietFronts(IBattle battle, IProvincesRepository provinces, IProvincesNeighboursConfig borders, IBattleCommandsQueue commands)
    {
        (_battle, _provinces, _borders) = (battle, provinces, borders);
        _quietTurns = new int[provinces.provincesTotal];
        commands.OnCommandAdded += command =>
        {
            if (command.type != BattleCommandType.Relocate)
                _foughtOver.UnionWith([command.sourceProvinceId, command.destinationProvinceId]);
        };
    }

    /// <summary>The longest quiet so far of any of the country's armies, in turns.</summary>
    public int GetLongestOf(int countryId) => _longestByCountry.GetValueOrDefault(countryId);

    public void EndTurn()
    {
        for (var i = 0; i < _quietTurns.Length; i++)
        {
            var province = _provinces.GetProvinceAt(i);
            var isQuiet = !_foughtOver.Contains(province.id) && IsClearlyStrongerThanAnEnemy(province.id);
            _quietTurns[i] = isQuiet ? _quietTurns[i] + 1 : 0;
            var owner = _battle.GetProvinceOwnerId(province.id);
            _longestByCountry[owner] = Math.Max(GetLongestOf(owner), _quietTurns[i]);
        }
        _foughtOver.Clear();
    }

    private bool IsClearlyStrongerThanAnEnemy(int provinceId) => GetStrength(provinceId) is > 0 and var strength
        && _borders.GetProvinceNeighbours(provinceId).Any(neighbour =>
            _battle.AreInEnemiesRelations(_battle.GetProvinceOwnerId(provinceId), _battle.GetProvinceOwnerId(neighbour))
            && GetStrength(neighbour) > 0 && strength > GetStrengthWithHelp(neighbour, provinceId) * ClearSuperiority);

    private float GetStrengthWithHelp(int provinceId, int attackerId) => GetStrength(provinceId)
        + _borders.GetProvinceNeighbours(provinceId)
            .Where(helper => _battle.AreInEnemiesRelations(_battle.GetProvinceOwnerId(helper), _battle.GetProvinceOwnerId(attackerId)))
            .Sum(GetStrength);

    private float GetStrength(int provinceId) => _battle.GetProvinceTroops(provinceId)?.GetIdleUnits(TroopsBranch.Land)
        .Where(unit => !unit.IsArtillery()).Sum(unit => unit.strength) ?? 0;
}
