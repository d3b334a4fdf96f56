namespace MapRoom.Meta;

public interface IStartBonus
{
    int index { get; }
    int price { get; }
    int parameter { get; }
    StartBonusParameterType parameterType { get; }
    StartBonusType type { get; }
    string parameters { get; }
    string description { get; }

    Sprite? GetIcon(TroopsSetType setType);
}
