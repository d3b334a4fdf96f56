using System.Reflection;

namespace MapRoom.Engine.Services;

internal sealed record InjectionMethod(MethodInvoker Invoker, ParameterInfo[] Parameters);
