namespace MapRoom.Framework;

/// <summary>Gives a scene its own routine runner and assets container, so that its routines and assets end with it.</summary>
public sealed class SceneScopeInstaller(Node sceneRoot) : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IAssetsContainer, AssetsContainer>();
        container.BindInstance<IAsyncProcessor>(new Node(sceneRoot, "routines").Add<AsyncProcessor>());
    }
}
