namespace MapRoom.Commands;

public delegate void TroopsActionSelectedDelegate(BattleCommandType selectedCommand);

/// <summary>Asks the user to choose among several possible commands.</summary>
public interface ITroopsActionSelector
{
    void Show(BattleCommandType[] types, int troopsProvinceId, TroopsActionSelectedDelegate selectedCallback);
}
