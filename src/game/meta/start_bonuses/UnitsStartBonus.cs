using System.Text.Json;
using System.Text.Json.Nodes;

namespace MapRoom.Meta;

/// <summary>More units, or better ones. The icon is that of the player's own troops.</summary>
public sealed class UnitsStartBonus : StartBonus
{
    private readonly Dictionary<TroopsSetType, Sprite> _iconsForAlliances = [];

    public UnitsStartBonus(
        StartBonusParameters bonusParameters, StartBonusesIcons icons, IInterpreter interpreter, IUnitsLocalizator unitsLocalizator)
        : base(bonusParameters)
    {
        var values = JsonNode.Parse(bonusParameters.parameters)!;
        var unitType = values["type"].Deserialize<TroopsUnitType>(Json.Options);
        var isLevelUp = bonusParameters.type == StartBonusType.LevelUpUnits;
        parameter = (int)values[isLevelUp ? "level" : "amount"]!;
        parameterType = isLevelUp ? StartBonusParameterType.Roman : StartBonusParameterType.Arabic;
        description = Describe(interpreter, bonusParameters.type, unitsLocalizator.GetNameOfUnitsType(unitType), parameter);
        foreach (var set in Enum.GetValues<TroopsSetType>())
            if (icons.FindUnit(set, unitType, isLevelUp ? parameter : 1) is { } icon)
                _iconsForAlliances.Add(set, icon);
    }

    public override Sprite? GetIcon(TroopsSetType setType) => _iconsForAlliances.GetValueOrDefault(setType);
}
