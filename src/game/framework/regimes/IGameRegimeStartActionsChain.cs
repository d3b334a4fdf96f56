namespace MapRoom.Framework;

public interface IGameRegimeStartActionsChain
{
    void RunActions();
}
