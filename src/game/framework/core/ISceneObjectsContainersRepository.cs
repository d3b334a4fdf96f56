namespace MapRoom.Framework;

/// <summary>Nodes of the running scene under which objects made in play are placed, by key.</summary>
public interface ISceneObjectsContainersRepository
{
    Node? GetContainerBy(string key);

    void AddContainer(string key, Node container);

    void RemoveContainer(string key);
}
