namespace MapRoom.Engine.Scenes;

/// <summary>Called once a frame after all updates, routines and tweens; for components and services alike.</summary>
public interface ILateUpdatable
{
    void LateUpdate(float seconds);
}
