namespace MapRoom.Framework;

/// <summary>Registers its node under a key for as long as it lives.</summary>
public sealed class SceneObjectsContainer(string containerKey) : BaseBehaviour
{
    private ISceneObjectsContainersRepository? _containersRepository;

    [Inject]
    public void Construct(ISceneObjectsContainersRepository containersRepository)
    {
        containersRepository.AddContainer(containerKey, Node);
        _containersRepository = containersRepository;
    }

    protected override void OnDestroyed()
    {
        _containersRepository?.RemoveContainer(containerKey);
        base.OnDestroyed();
    }
}
