namespace MapRoom.Tests.Kit;

public sealed class KeysAsTexts : IInterpreter
{
    public string Translate(string key) => key;
}
