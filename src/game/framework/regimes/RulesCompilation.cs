using MapRoom.Ai;
using MapRoom.Commands;
using MapRoom.Diplomacy;
using MapRoom.Economy;
using MapRoom.Engine.Hosts;

namespace MapRoom.Framework;

/// <summary>
/// JIT-compiles the rules on a background thread, once per process. Otherwise the first orders and the first round of computer
/// players stutter.
/// </summary>
internal static class RulesCompilation
{
    private static readonly string?[] Subsystems =
    [
        typeof(IBattle).Namespace, typeof(CommandsInstaller).Namespace, typeof(AiInstaller).Namespace, typeof(ScienceInstaller).Namespace,
        typeof(DiplomacyInstaller).Namespace,
    ];
    private static readonly Lazy<Task> Work = new(() => Task.Factory.StartNew(Compile, TaskCreationOptions.LongRunning));

    public static Task Start() => Work.Value;

    private static void Compile()
    {
        try
        {
            Precompiler.Compile(typeof(IBattle).Assembly, Subsystems);
        }
        catch (Exception error)
        {
            Log.Error("compiling the rules ahead", error); // only an optimisation: the game works without it
        }
    }
}
