using System.Text.Json.Nodes;

namespace MapRoom.Meta;

public sealed class EconomyStartBonus : StartBonus
{
    private readonly Sprite? _icon;

    public EconomyStartBonus(StartBonusParameters bonusParameters, StartBonusesIcons icons, IInterpreter interpreter)
        : base(bonusParameters)
    {
        var values = JsonNode.Parse(bonusParameters.parameters)!;
        var kind = "bonus_" + bonusParameters.type.ToString().ToLowerInvariant();
        if (bonusParameters.type == StartBonusType.ScienceTechnology)
        {
            var tree = (string)values["tree"]!;
            parameter = -1;
            parameterType = StartBonusParameterType.None;
            description = Describe(interpreter, type,
                string.Join(", ", TreesOf(tree).Select(name => interpreter.Translate($"science/ID_{name.ToUpperInvariant()}_TREE"))));
            _icon = icons.FindBonus($"{kind}_{tree.ToLowerInvariant()}");
            return;
        }
        parameter = (int)values["amount"]!;
        parameterType = StartBonusParameterType.Arabic;
        description = Describe(interpreter, type, parameter);
        _icon = icons.FindBonus(kind);
    }

    public override Sprite? GetIcon(TroopsSetType setType) => _icon;

    private static string[] TreesOf(string tree) => tree switch
    {
        "Military" => ["Infantry", "Artillery", "Enginery"],
        "NonMilitary" => ["Economy", "Diplomacy", "Science"],
        _ => [tree],
    };
}
