namespace MapRoom.Engine.Scenes;

/// <summary>
/// Called once a frame: components while their node is active, services from the moment their scene stands. Bind a
/// service to this interface and it is called; nothing else is needed.
/// </summary>
public interface IUpdatable
{
    void Update(float seconds);
}
