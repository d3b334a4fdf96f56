using MapRoom.Engine.Scenes;

namespace MapRoom.Engine.Sounds;

/// <summary>
/// Plays sound groups by name. Every sound that exists ends after its time and calls back, also when it is muted or the
/// machine has no sound device; an unknown one is silent and calls back at once.
/// </summary>
public sealed class SoundMixer
{
    /// <summary>Makes a bank's groups known until the result is disposed.</summary>
    public IDisposable Load(SoundBank bank) => throw new NotImplementedException();
}
