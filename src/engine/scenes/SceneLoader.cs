using System.Collections;
using MapRoom.Engine.Assets;
using MapRoom.Engine.Services;

namespace MapRoom.Engine.Scenes;

/// <summary>
/// Loads scenes additively by address. A scene's container is a child of its parent scene's, and it is unloaded with that scene.
/// </summary>
public sealed class SceneLoader(Stage stage, Func<IReadOnlyList<SceneDefinition>> definitions)
{
    private readonly List<Scene> _scenes = [];

    public bool Knows(string address) => definitions().Any(definition => definition.Address == address);

    public SceneLoad Load(string address)
    {
        var definition = Find(address);
        var build = new SceneBuild(new Node(stage, address));
        var load = new SceneLoad(build);
        stage.Routines.Start(Run(definition, build, load));
        return load;
    }

    /// <summary>Ends the updates of the scene's services. Its nodes stay until it is unloaded.</summary>
    public void Halt(Scene scene) => stage.RemoveServices(scene.Services);

    /// <summary>Does nothing for a scene that is already unloaded.</summary>
    public void Unload(Scene scene)
    {
        if (!_scenes.Remove(scene))
            return;
        foreach (var dependent in _scenes.FindAll(other => other.BuildsOn == scene))
            Unload(dependent);
        scene.Root.Destroy();
        Halt(scene);
        scene.Services.Dispose();
        stage.Services = _scenes.Count > 0 ? _scenes[^1].Services : stage.RootServices;
    }

    public void UnloadAll()
    {
        while (_scenes.Count > 0)
            Unload(_scenes[^1]);
    }

    private SceneDefinition Find(string address) => definitions().FirstOrDefault(definition => definition.Address == address)
        ?? throw Unknown.Name("scene", address, definitions().Select(definition => definition.Address));

    private IEnumerator Run(SceneDefinition definition, SceneBuild build, SceneLoad load)
    {
        yield return null; // never complete synchronously: callers subscribe after the call
        yield return definition.Build(build);
        var basis = _scenes.Find(scene => scene.Address == definition.BuildsOn);
        var services = new ServiceContainer(basis?.Services ?? stage.RootServices);
        foreach (var installer in build.Installers)
            installer.Install(services);
        stage.Services = services;
        build.Root.SetParent(stage.Root);
        services.CreateEagerServices();
        var scene = new Scene(definition.Address, build.Root, services, basis);
        _scenes.Add(scene);
        stage.AddServices(services);
        load.Complete(scene);
    }
}
