using MapRoom.Engine.Services;

namespace MapRoom.Engine.Scenes;

/// <summary>A loaded scene: its nodes, its container and its parent scene.</summary>
public sealed record Scene(string Address, Node Root, ServiceContainer Services, Scene? BuildsOn);
