using System.Numerics;

namespace MapRoom.Framework;

public sealed class SoundsPlayer(SoundMixer mixer) : BaseObject, ISoundsPlayer
{
    private const float FadeTime = 0.5f;

    public void PlaySound(string soundId, SoundFinishedDelegate? finishedCallback) => mixer.Play(soundId, () => finishedCallback?.Invoke());

    public void StopSound(string soundId) => mixer.FadeOut(soundId, FadeTime);

    public void PlaySoundAtNode(string soundId, Node node) => mixer.PlayAt(soundId, node);

    public void PlaySoundAtPosition(string soundId, Vector3 position, SoundFinishedDelegate? finishedCallback) =>
        mixer.PlayAt(soundId, position, () => finishedCallback?.Invoke());

    public void StopSoundAtNode(string soundId, Node node) => mixer.FadeOut(soundId, seconds: 0, node);

    public void MuteSound(string soundName) => mixer.Mute(soundName);

    /// <summary>With all sounds off the group stays silent, until they are switched on again.</summary>
    public void UnmuteSound(string soundName) => mixer.Unmute(soundName);
}
