using System.Numerics;

namespace MapRoom.Framework;

public sealed class SoundsPlayer(SoundMixer mixer) : BaseObject, ISoundsPlayer
{
    public void PlaySound(string soundId, SoundFinishedDelegate? finishedCallback) => mixer.Play(soundId, () => finishedCallback?.Invoke());

    public void PlaySoundAtNode(string soundId, Node node) => mixer.PlayAt(soundId, node);

    public void PlaySoundAtPosition(string soundId, Vector3 position, SoundFinishedDelegate? finishedCallback) =>
        mixer.PlayAt(soundId, position, () => finishedCallback?.Invoke());

    public void StopSoundAtNode(string soundId, Node node) => mixer.StopAt(soundId, node);

    public void MuteSound(string soundName) => mixer.Mute(soundName);

    /// <summary>With all sounds off the group stays silent, until they are switched on again.</summary>
    public void UnmuteSound(string soundName) => mixer.Unmute(soundName);
}
