namespace MapRoom.Playback;

public delegate void Attack2DEffectFinishedDelegate();

/// <summary>Signs that pop up over a province in the landscape level.</summary>
public interface IAttack2DEffects
{
    void PlayCombatAnimationAt(int provinceId, Attack2DEffectFinishedDelegate? finishedCallback);

    void PlayDeathAnimationAt(int provinceId, Attack2DEffectFinishedDelegate? finishedCallback);
}
