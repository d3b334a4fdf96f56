namespace MapRoom.Meta;

/// <summary>One bonus as the choice shows it.</summary>
public interface IStartBonusInfo
{
    int price { get; }
    int parameter { get; }
    StartBonusParameterType parameterType { get; }
    string description { get; }
    Sprite? icon { get; }
    Sprite? flag { get; }
    bool isSelected { get; }
}
