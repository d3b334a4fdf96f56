using MapRoom.Commands;

namespace MapRoom.Saves;

public sealed class UserPlayerCommandTroopsChangedSaveEvent(IBattleCommandsQueue queue)
    : BattleProgressSaveEvent(save => queue.OnCommandParticipantsChanged += _ => save());
