using MapRoom.Ai;
using MapRoom.BattleView;
using MapRoom.Commands;
using MapRoom.Diplomacy;
using MapRoom.DiplomacyAi;
using MapRoom.Economy;
using MapRoom.Engine.Hosts;
using MapRoom.Events;
using MapRoom.Hud;
using MapRoom.Meta;
using MapRoom.Missions;
using MapRoom.Playback;
using MapRoom.Saves;

namespace MapRoom.Framework;

/// <summary>
/// JIT-compiles the rules, their replay and the windows on a background thread. Otherwise the first round of computer players,
/// the first event and each window's first opening stutter. The game never waits for it: what it needs earlier is compiled as usual.
/// </summary>
public static class RulesCompilation
{
    /// <summary>
    /// One type of each namespace, in the order of first use: the start, a battle's loading, its first turn. Namespaces that are missing
    /// here come last.
    /// </summary>
    private static readonly Type[] UsedFirst =
    [
        typeof(GuiWidget), typeof(IBattle), typeof(ScienceInstaller), typeof(ViewInstaller), typeof(BattleHudInstaller),
        typeof(MetaInstaller), typeof(CommandsInstaller), typeof(AiInstaller), typeof(ICinema), typeof(DiplomacyInstaller),
        typeof(DiplomacyOffersHudInstaller), typeof(EventsInstaller), typeof(MissionsInstaller), typeof(SavesInstaller),
    ];

    /// <summary>Call it once per process.</summary>
    public static Task Start() => Task.Factory.StartNew(Compile, TaskCreationOptions.LongRunning);

    private static void Compile()
    {
        try
        {
            var game = typeof(IBattle).Assembly;
            Precompiler.Compile(game, UsedFirst.Concat(game.GetTypes()).Select(type => type.Namespace).Distinct());
        }
        catch (Exception error)
        {
            Log.Error("compiling the rules ahead", error); // only an optimisation: the game works without it
        }
    }
}
