namespace MapRoom.Meta;

public abstract class StartBonus(StartBonusParameters bonusParameters) : BaseObject, IStartBonus
{
    public int index => bonusParameters.index;
    public int price => bonusParameters.price;
    public StartBonusType type => bonusParameters.type;
    public string parameters => bonusParameters.parameters;
    public int parameter { get; protected init; }
    public StartBonusParameterType parameterType { get; protected init; }
    public string description { get; protected init; } = "";

    public abstract Sprite? GetIcon(TroopsSetType setType);

    protected static string Describe(IInterpreter interpreter, StartBonusType type, params object[] values) =>
        string.Format(CultureInfo.InvariantCulture,
            interpreter.Translate("start_bonuses/ID_START_BONUS_" + type.ToString().ToUpperInvariant()), values);
}
