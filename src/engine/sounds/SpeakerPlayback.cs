using Microsoft.Xna.Framework.Audio;

namespace MapRoom.Engine.Sounds;

internal sealed class SpeakerPlayback(SoundEffectInstance instance) : ISoundPlayback
{
    public void Change(float volume, float pan)
    {
        instance.Volume = volume;
        instance.Pan = pan;
    }

    public void Stop() => instance.Dispose();
}
