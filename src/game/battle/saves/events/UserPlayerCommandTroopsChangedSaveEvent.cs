using MapRoom.Commands;

namespace MapRoom.Saves;

public sealed class UserPlayerCommandTroopsChangedSaveEvent : BaseObject, IBattleProgressSaveEvent
{
    public UserPlayerCommandTroopsChangedSaveEvent(IBattleCommandsQueue commandsQueue) =>
        commandsQueue.OnCommandParticipantsChanged += _ => OnRaised?.Invoke();

    public event BattleProgressSaveEventRaisedDelegate? OnRaised;
}
