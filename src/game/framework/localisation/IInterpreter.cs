namespace MapRoom.Framework;

public interface IInterpreter
{
    /// <summary>The text in the current language; a key without one comes back as it is.</summary>
    string Translate(string key);
}
