using MapRoom.Engine.Input;

namespace MapRoom.Engine.Hosts;

/// <summary>A game as a host runs it. Each frame: Update, then the worlds and the windows are drawn, then FinishFrame.</summary>
public interface IGameRun : IDisposable
{
    InputService Input { get; }

    void Update(float seconds);

    void DrawWindows();

    void FinishFrame();
}
