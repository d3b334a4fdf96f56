using MapRoom.Engine.Services;

namespace MapRoom.Engine.Scenes;

/// <summary>A scene that stands: its nodes and its services.</summary>
public sealed record Scene(string Address, Node Root, ServiceContainer Services);
