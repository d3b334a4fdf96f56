using MapRoom.Engine.Services;

namespace MapRoom.Engine.Scenes;

/// <summary>A scene on its way: nodes hang below <see cref="Root"/>; nothing is injected before the building has ended.</summary>
public sealed class SceneBuild(Node root)
{
    public Node Root => root;

    public List<IInstaller> Installers { get; } = [];

    /// <summary>From 0 to 1, shown by the loading screen.</summary>
    public float Progress { get; set; }
}
