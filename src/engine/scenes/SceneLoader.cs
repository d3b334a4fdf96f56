using System.Collections;
using MapRoom.Engine.Services;

namespace MapRoom.Engine.Scenes;

/// <summary>Loads scenes beside each other, by address, and unloads them.</summary>
public sealed class SceneLoader(Stage stage, Func<string, SceneDefinition> findDefinition)
{
    private readonly List<Scene> _scenes = [];

    /// <summary>The parent is the container whose services the new scene sees.</summary>
    public SceneLoad Load(string address, ServiceContainer parent)
    {
        var definition = findDefinition(address);
        var build = new SceneBuild(new Node(stage, address));
        var load = new SceneLoad(build);
        stage.Routines.Start(Run(definition, build, load, parent));
        return load;
    }

    public void Unload(Scene scene)
    {
        _scenes.Remove(scene);
        scene.Root.Destroy();
        foreach (var service in scene.Services.ResolveOwn<IUpdatable>())
            stage.Remove(service);
        foreach (var service in scene.Services.ResolveOwn<ILateUpdatable>())
            stage.Remove(service);
        scene.Services.Dispose();
        stage.Services = _scenes.Count > 0 ? _scenes[^1].Services : stage.RootServices;
    }

    private IEnumerator Run(SceneDefinition definition, SceneBuild build, SceneLoad load, ServiceContainer parent)
    {
        yield return null; // never complete inside the call: whoever loads subscribes afterwards
        yield return definition.Build(build);
        var services = new ServiceContainer(parent);
        foreach (var installer in build.Installers)
            installer.Install(services);
        stage.Services = services;
        build.Root.SetParent(stage.Root);
        services.CreateEagerServices();
        var scene = new Scene(definition.Address, build.Root, services);
        _scenes.Add(scene);
        foreach (var service in services.ResolveOwn<IUpdatable>())
            stage.Add(service);
        foreach (var service in services.ResolveOwn<ILateUpdatable>())
            stage.Add(service);
        load.Complete(scene);
    }
}
