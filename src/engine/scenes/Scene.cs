using MapRoom.Engine.Services;

namespace MapRoom.Engine.Scenes;

/// <summary>A scene that stands: its nodes, its services and the scene whose services it sees too.</summary>
public sealed record Scene(string Address, Node Root, ServiceContainer Services, Scene? BuildsOn);
