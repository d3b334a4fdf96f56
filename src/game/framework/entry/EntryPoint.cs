namespace MapRoom.Framework;

/// <summary>Binds the services of the whole run and starts the game.</summary>
public abstract class EntryPoint : BaseInstaller;
