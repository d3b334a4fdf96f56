using MapRoom.Events;

namespace MapRoom.Saves;

public sealed class EventAppliedSaveEvent(IEventsApplicator applicator)
    : BattleProgressSaveEvent(save => applicator.OnEventApplied += (_, _) => save());
