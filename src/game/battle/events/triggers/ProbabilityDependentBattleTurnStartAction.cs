namespace MapRoom.Events;

/// <summary>Base of what happens by chance at the start of a turn. The chance grows with every miss and falls back after a hit.</summary>
public abstract class ProbabilityDependentBattleTurnStartAction(IRandom random)
    : AsyncDataInitializer<IAssetsContainer, IBattleConfig>, IBattleTurnStartAction, IBattleProgressChunk
{
    private float _startProbability;
    private float _probabilityStep;
    private float _currentProbability;

    public abstract string progressChunkId { get; }

    protected IRandom random { get; } = random;

    /// <summary>The address of the chances by scenario.</summary>
    protected abstract string configName { get; }

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleConfig battleConfig)
    {
        var config = assetsContainer.LoadAssetAsync<ScenariosProbabilityConfig>(configName);
        yield return config;
        var chances = Array.Find(config.Demand().scenarios, scenario => scenario.scenarioId == battleConfig.selectedScenarioId)
            ?? throw new InvalidDataException(
                $"{configName} has no chances for the scenario '{battleConfig.selectedScenarioId}'; add them");
        _currentProbability = _startProbability = chances.startChance;
        _probabilityStep = chances.chanceStep;
    }

    public void Perform()
    {
        if (!CheckCustomConditions())
            return;
        if (random.Between(0f, 1f) > _currentProbability || _currentProbability <= 0)
        {
            _currentProbability += _probabilityStep;
            return;
        }
        Activate();
        _currentProbability = _startProbability;
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_currentProbability);
        SaveCustomStateTo(writer);
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        var reader = SavedState.Read(save);
        _currentProbability = reader.ReadSingle();
        RestoreCustomStateFrom(reader);
    }

    /// <summary>While false, the chance neither grows nor falls back.</summary>
    protected abstract bool CheckCustomConditions();

    protected abstract void Activate();

    protected abstract void SaveCustomStateTo(BinaryWriter writer);

    protected abstract void RestoreCustomStateFrom(BinaryReader reader);
}
