namespace MapRoom.Framework;

public sealed class SceneObjectsContainerRepository : BaseObject, ISceneObjectsContainersRepository
{
    private readonly Dictionary<string, Node> _containers = [];

    public Node? GetContainerBy(string key) => _containers.GetValueOrDefault(key);

    /// <summary>A key that is still taken is an error and keeps its node.</summary>
    public void AddContainer(string key, Node container) => _containers.Add(key, container);

    public void RemoveContainer(string key) => _containers.Remove(key);
}
