namespace MapRoom.Tests.Kit;

internal sealed class KeysAsTexts : IInterpreter
{
    public string Translate(string key) => key;
}
