using System.Reflection;

namespace MapRoom.Engine.Services;

internal sealed record InjectionParameter(ParameterInfo Info, Type Type, object? Id);
