using System.Numerics;

namespace MapRoom.Commands;

public interface ITroopsActionSelectorView : IDisposable
{
    event TroopsActionSelectedDelegate OnActionSelected;

    void Show();

    void FillWith(BattleCommandType[] types, Vector3 troopsPosition);
}
