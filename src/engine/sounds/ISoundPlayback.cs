namespace MapRoom.Engine.Sounds;

/// <summary>One sound that can be heard right now.</summary>
public interface ISoundPlayback
{
    void Change(float volume, float pan);

    void Stop();
}
