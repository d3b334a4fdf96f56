namespace MapRoom.Framework;

public sealed class LocalizationInterpreter(TextBook texts) : BaseObject, IInterpreter
{
    public string Translate(string key) => texts.Find(key) ?? key;
}
