namespace MapRoom.Framework;

/// <summary>Base of everything that stands in a scene. Overrides of its hooks call the base first.</summary>
public abstract class BaseBehaviour : Component;
