namespace MapRoom.Engine.Sounds;

/// <summary>A handle to a playing sound.</summary>
public interface ISoundPlayback
{
    void Change(float volume, float pan);

    void Stop();
}
