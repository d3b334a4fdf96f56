namespace MapRoom.ContentCheck;

/// <summary>
/// One question about the game's content. An answer names the file, the place in it and what was expected. To add a
/// question, write a class: the check finds it.
/// </summary>
public interface IQuestion
{
    IEnumerable<string> FindFaults(Pack pack);
}
