using System.Collections;

namespace MapRoom.Engine.Scenes;

/// <summary>How one scene is built. What an editor would set by hand stands here and in the content's records.</summary>
public abstract class SceneDefinition
{
    public abstract string Address { get; }

    /// <summary>The address of the scene whose services this one sees, besides those of the whole run.</summary>
    public virtual string? BuildsOn => null;

    /// <summary>A routine that makes the nodes and names the installers, in the order in which they are to run.</summary>
    public abstract IEnumerator Build(SceneBuild build);
}
