namespace MapRoom.Tests.Kit;

public sealed class NoProgress : IProgressable
{
    public void ClearProgress()
    {
    }

    public void IncreaseProgress(float delta)
    {
    }
}
