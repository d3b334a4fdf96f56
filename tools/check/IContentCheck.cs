namespace MapRoom.ContentCheck;

/// <summary>
/// One rule that the game's content must keep. What is wrong goes to <see cref="Faults"/>, with the file, the place in it and what
/// was expected. To add a check, write a class: it is found by reflection.
/// </summary>
public interface IContentCheck
{
    void Run(Pack pack, Faults faults);
}
