using System.Numerics;

namespace MapRoom.Framework;

public delegate void SoundFinishedDelegate();

/// <summary>Plays sound groups by name. An unknown name is silent, and its callback comes at once.</summary>
public interface ISoundsPlayer
{
    void PlaySound(string soundId, SoundFinishedDelegate? finishedCallback = null);

    void PlaySoundAtNode(string soundId, Node node);

    void PlaySoundAtPosition(string soundId, Vector3 position, SoundFinishedDelegate? finishedCallback = null);

    void StopSoundAtNode(string soundId, Node node);

    void MuteSound(string soundName);

    void UnmuteSound(string soundName);
}
