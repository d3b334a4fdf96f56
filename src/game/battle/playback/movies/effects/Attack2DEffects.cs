namespace MapRoom.Playback;

/// <summary>A small pool of icons. When it is exhausted, further effects complete at once without being shown.</summary>
public sealed class Attack2DEffects : AsyncDataInitializer<IBattleWorldCreator>, IAttack2DEffects
{
    private const int ANIMATIONS_INITIAL_AMOUNT = 10;

    private readonly IProvincesRepository _provincesRepository;
    private readonly Attack2DEffectAnimations[] _animations;
    private readonly Queue<Attack2DEffectAnimations> _effectsCache;

    public Attack2DEffects(IProvincesRepository provincesRepository, IAsyncProcessor asyncProcessor)
    {
        _provincesRepository = provincesRepository;
        _animations = [.. Enumerable.Range(0, ANIMATIONS_INITIAL_AMOUNT).Select(_ => new Attack2DEffectAnimations(asyncProcessor))];
        _effectsCache = new Queue<Attack2DEffectAnimations>(_animations);
    }

    /// <summary>The whole pool, for the renderer.</summary>
    public ReadOnlySpan<Attack2DEffectAnimations> animations => _animations;

    /// <summary>Null until the battle has loaded.</summary>
    public Attack2DEffectsSettings? settings { get; private set; }

    public override IEnumerator LoadData(IBattleWorldCreator worldCreator)
    {
        worldCreator.GetBattleCommonAsset<Attack2DEffectsSettings>("prefabs/map/effect/attack_2d_effects", loaded => settings = loaded);
        yield return new Until(() => settings != null);
    }

    public void PlayCombatAnimationAt(int provinceId, Attack2DEffectFinishedDelegate? finishedCallback) =>
        Play(settings!.battleSprite, provinceId, finishedCallback);

    public void PlayDeathAnimationAt(int provinceId, Attack2DEffectFinishedDelegate? finishedCallback) =>
        Play(settings!.deadSprite, provinceId, finishedCallback);

    private void Play(string sprite, int provinceId, Attack2DEffectFinishedDelegate? finishedCallback)
    {
        if (!_effectsCache.TryDequeue(out var effect))
        {
            finishedCallback?.Invoke();
            return;
        }
        effect.Play(sprite, _provincesRepository.GetProvinceBy(provinceId).center, () =>
        {
            _effectsCache.Enqueue(effect);
            finishedCallback?.Invoke();
        });
    }
}
