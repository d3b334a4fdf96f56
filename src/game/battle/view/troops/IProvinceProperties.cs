namespace MapRoom.BattleView;

/// <summary>The signs that a province carries on the map.</summary>
public interface IProvinceProperties
{
    bool isKey { get; }
    bool isCapital { get; }
    bool isArmed { get; }
    bool isStrategical { get; }
    bool isDock { get; }
    bool isPort { get; }
    int income { get; }
}
