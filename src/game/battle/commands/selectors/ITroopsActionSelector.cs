namespace MapRoom.Commands;

public delegate void TroopsActionSelectedDelegate(BattleCommandType selectedCommand);

/// <summary>Asks the user which of several possible commands he means.</summary>
public interface ITroopsActionSelector
{
    void Show(BattleCommandType[] types, int troopsProvinceId, TroopsActionSelectedDelegate selectedCallback);
}
