using MapRoom.Commands;

namespace MapRoom.Missions;

public sealed class ExperienceRewardProvider : BaseObject, IExperienceRewardProvider, IBattleProgressChunk
{
    private readonly Dictionary<TroopsUnitType, KilledUnitsRewardInfo> _killedUnitsInfo = [];
    private readonly int _userCountryId;
    private bool _isClosed;

    public ExperienceRewardProvider(
        IPlayer userPlayer, IBattleCommandsQueue commandsQueue, IActiveSpecialTaskController specialTaskController)
    {
        _userCountryId = userPlayer.country.id;
        commandsQueue.OnCommandPerformed += BattleCommandPerformed;
        specialTaskController.OnTaskCompleted += SpecialTaskCompleted;
    }

    public int completedSpecialTasks { get; private set; }
    public int experienceForSpecialTasks { get; private set; }
    public int totalExperienceEarned => experienceForSpecialTasks + _killedUnitsInfo.Values.Sum(info => info.experience);

    public string progressChunkId => "experience";

    public IReadOnlyDictionary<TroopsUnitType, IKilledUnitsRewardInfo> GetKilledUnitsRewardInfo() =>
        Enum.GetValues<TroopsUnitType>().ToDictionary(type => type, IKilledUnitsRewardInfo (type) => GetInfo(type));

    public void Close() => _isClosed = true;

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_killedUnitsInfo.Count);
        foreach (var (type, info) in _killedUnitsInfo)
        {
            writer.Write((int)type);
            writer.Write(info.amount);
            writer.Write(info.experience);
        }
        writer.Write(completedSpecialTasks);
        writer.Write(experienceForSpecialTasks);
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] bytes)
    {
        var reader = SavedState.Read(bytes);
        _killedUnitsInfo.Clear();
        for (var left = reader.ReadCount(3 * sizeof(int)); left > 0; left--)
            _killedUnitsInfo.Add(reader.ReadEnum<TroopsUnitType>(), new KilledUnitsRewardInfo(reader.ReadAmount(), reader.ReadAmount()));
        completedSpecialTasks = reader.ReadAmount();
        experienceForSpecialTasks = reader.ReadAmount();
    }

    private void BattleCommandPerformed(IBattleCommandsExecutionResult result)
    {
        if (_isClosed)
            return;
        foreach (var unit in result.combat?.killedUnits ?? [])
            if (unit.killerCountryId == _userCountryId)
                AddKilledUnitInfo(unit);
    }

    private void AddKilledUnitInfo(KilledUnit unit)
    {
        var known = GetInfo(unit.unitType);
        _killedUnitsInfo[unit.unitType] = new KilledUnitsRewardInfo(known.amount + 1, known.experience + unit.experience);
        if (Log.IsDetailed)
            Log.Line($"Add {unit.experience} for killing unit of type: {unit.unitType}");
    }

    private KilledUnitsRewardInfo GetInfo(TroopsUnitType type) => _killedUnitsInfo.GetValueOrDefault(type) ?? new KilledUnitsRewardInfo();

    private void SpecialTaskCompleted(string taskDescription, int expReward)
    {
        if (_isClosed)
            return;
        completedSpecialTasks++;
        experienceForSpecialTasks += expReward;
        Log.Line($"Add {expReward} for completing special task.");
    }
}
