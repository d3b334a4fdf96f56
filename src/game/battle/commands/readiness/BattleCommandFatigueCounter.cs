namespace MapRoom.Commands;

/// <summary>What an executed set of commands does to the readiness of the countries in it.</summary>
public sealed class BattleCommandFatigueCounter(IFatigueFactorsRepository fatigueFactorsRepository, IBattle battle)
    : BaseObject, IBattleCommandPerformedAction, IReadinessChangeAction, IImportantDefeatReadinessChangeAction
{
    private readonly OrderedDictionary<int, float> _readinessForCountry = [];

    public event CountryReadinessChangedDelegate? OnReadinessChanged;
    public event OnImportantDefeatDelegate? OnImportantDefeat;

    /// <summary>After the clips of the set, which still show the countries as they were.</summary>
    public int priority => 2;

    public void Perform(IBattleCommandsExecutionResult commandsResult)
    {
        if (commandsResult.combat is { combatType: BattleCommandType.Blow } blow)
            Add(ReadinessChangeAction.Blow, blow.victimCountryId, blow.aggressorCountryId, blow.lostDefendersUnitsOS);
        else if (commandsResult.combat is { } combat)
            AddImportantBattle(combat, commandsResult.commandDestinationProvince);
        foreach (var relocation in commandsResult.GetAllRelocations())
        {
            if (relocation.toProvinceOccupied && !battle.IsWaterProvince(relocation.toProvinceId))
                AddOccupiedProvince(relocation.toProvinceId, relocation.occupiedProvinceOwnerId);
        }
        ReportChanges();
    }

    /// <summary>The thresholds are those of the user's news, but they hold for the battles of all countries.</summary>
    private void AddImportantBattle(IBetweenTroopsCombatResult combat, int provinceId)
    {
        var (winnerId, loserId) = combat.aggressorWin
            ? (combat.aggressorCountryId, combat.victimCountryId)
            : (combat.victimCountryId, combat.aggressorCountryId);
        var deaths = combat.killedUnits.Count;
        if (deaths >= fatigueFactorsRepository.minDeathsInImportantDefeat
            && combat.participantsCount >= fatigueFactorsRepository.minParticipantsInImportantDefeat)
        {
            var lostUnits = combat.killedUnits.Count(unit => unit.ownerCountryId == loserId);
            var change =
                fatigueFactorsRepository.GetReadinessChangeFor(ReadinessChangeAction.ImportantDefeat, loserId, winnerId, lostUnits);
            OnImportantDefeat?.Invoke(loserId, provinceId, change);
            Add(loserId, change);
        }
        if (deaths >= fatigueFactorsRepository.minDeathsInImportantVictory
            && combat.participantsCount >= fatigueFactorsRepository.minParticipantsInImportantVictory)
        {
            var killedUnits = combat.killedUnits.Count(unit => unit.killerCountryId == winnerId);
            Add(ReadinessChangeAction.ImportantVictory, winnerId, loserId, killedUnits);
        }
    }

    private void AddOccupiedProvince(int provinceId, int previousOwnerId)
    {
        var newOwnerId = battle.GetProvinceOwnerId(provinceId);
        var isKey = battle.IsKeyProvinceFor(provinceId, previousOwnerId);
        Add(isKey ? ReadinessChangeAction.LostKeyProvince : ReadinessChangeAction.LostProvince, previousOwnerId, newOwnerId, baseFactor: 1);
        Add(isKey ? ReadinessChangeAction.CaptureKeyProvince : ReadinessChangeAction.CaptureProvince, newOwnerId, previousOwnerId,
            baseFactor: 1);
    }

    private void Add(ReadinessChangeAction action, int toCountryId, int fromCountryId, float baseFactor) =>
        Add(toCountryId, fatigueFactorsRepository.GetReadinessChangeFor(action, toCountryId, fromCountryId, baseFactor));

    private void Add(int countryId, float change) =>
        _readinessForCountry[countryId] = _readinessForCountry.GetValueOrDefault(countryId) + change;

    private void ReportChanges()
    {
        foreach (var (countryId, readiness) in _readinessForCountry)
            Failsafe.Raise(OnReadinessChanged, listener => listener(countryId, readiness));
        _readinessForCountry.Clear();
    }
}
