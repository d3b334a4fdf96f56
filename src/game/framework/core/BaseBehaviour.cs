namespace MapRoom.Framework;

/// <summary>Base of every scene component. Overrides of its hooks call the base first.</summary>
public abstract class BaseBehaviour : Component;
