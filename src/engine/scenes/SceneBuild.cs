using MapRoom.Engine.Services;

namespace MapRoom.Engine.Scenes;

/// <summary>A scene under construction. Nodes go below <see cref="Root"/>; nothing is injected until the build ends.</summary>
public sealed class SceneBuild(Node root)
{
    public Node Root => root;

    public List<IInstaller> Installers { get; } = [];

    /// <summary>From 0 to 1, shown by the loading screen.</summary>
    public float Progress { get; set; }
}
