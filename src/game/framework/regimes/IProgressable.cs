namespace MapRoom.Framework;

/// <summary>A progress from 0 to 1.</summary>
public interface IProgressable
{
    void ClearProgress();

    void IncreaseProgress(float delta);
}
