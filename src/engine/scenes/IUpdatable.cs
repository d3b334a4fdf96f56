namespace MapRoom.Engine.Scenes;

/// <summary>
/// Called once a frame: components while their node is active, services once their scene has loaded. A service only has to be bound
/// to this interface.
/// </summary>
public interface IUpdatable
{
    void Update(float seconds);
}
