namespace MapRoom.Tests.Kit;

internal sealed class NoProgress : IProgressable
{
    public void ClearProgress()
    {
    }

    public void IncreaseProgress(float delta)
    {
    }
}
