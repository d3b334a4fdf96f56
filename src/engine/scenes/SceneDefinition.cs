using System.Collections;

namespace MapRoom.Engine.Scenes;

/// <summary>Describes a scene in code; its settings come from the content's records.</summary>
public abstract class SceneDefinition
{
    public abstract string Address { get; }

    /// <summary>The address of the parent scene, whose services this one can resolve.</summary>
    public virtual string? BuildsOn => null;

    /// <summary>A routine that makes the nodes and names the installers, in the order in which they are to run.</summary>
    public abstract IEnumerator Build(SceneBuild build);
}
