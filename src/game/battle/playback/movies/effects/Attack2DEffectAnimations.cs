using System.Numerics;

namespace MapRoom.Playback;

/// <summary>A sign that pops up, stays for a moment and fades.</summary>
public sealed class Attack2DEffectAnimations(IAsyncProcessor asyncProcessor)
{
    private const float LargestScale = 1.5f;
    private const float GrowSeconds = 0.5f, SettleSeconds = 0.5f, FadeSeconds = 0.25f;

    /// <summary>Null while idle.</summary>
    public string? sprite { get; private set; }

    public Vector3 position { get; private set; }

    public float scale { get; private set; }

    /// <summary>From 1 to 0.</summary>
    public float brightness { get; private set; }

    public void Play(string spriteName, Vector3 worldPosition, Action finishedCallback)
    {
        sprite = spriteName;
        position = worldPosition;
        scale = 0;
        brightness = 1;
        asyncProcessor.StartTween(new Sequence(
            ValueTween.Of(() => scale, value => scale = value, LargestScale, GrowSeconds),
            ValueTween.Of(() => scale, value => scale = value, 1, SettleSeconds),
            ValueTween.Of(() => brightness, value => brightness = value, 0, FadeSeconds))).Then(() =>
        {
            sprite = null;
            finishedCallback();
        });
    }
}
