namespace MapRoom.Framework;

/// <summary>Base of every plain service, record and model. The container disposes a service with the scene that made it.</summary>
public abstract class BaseObject;
