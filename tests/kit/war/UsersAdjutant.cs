using MapRoom.Events;

namespace MapRoom.Tests.Kit;

/// <summary>
/// Settles what waits for the user in a war without a person. He works on the rules and not in the windows: nobody watches
/// the playback, so it falls behind by an amount that depends on the machine, and a seed must still give the same war.
/// </summary>
public sealed class UsersAdjutant(
    IBattle battle, IEventsWithOptionsQueue choices, IEventWithOptionsModel choice, IGuerrillaUpsiringCommandApplicator uprisings)
{
    /// <summary>One step for each kind of matter, in the order in which the playback would bring them up.</summary>
    public void SettleWhatWaits()
    {
        AnswerEvents();
        uprisings.ApplyPendingCommands();
    }

    /// <summary>The options take turns, so that a long war meets both.</summary>
    private void AnswerEvents()
    {
        while (choices.eventsCount > 0)
        {
            choice.SetEventInfo(choices.GetEventAt(0));
            choice.ApplyOption(battle.turnNumber % 2);
        }
    }
}
