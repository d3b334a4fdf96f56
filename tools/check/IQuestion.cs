namespace MapRoom.ContentCheck;

/// <summary>
/// One question about the game's content. What is wrong goes to <see cref="Faults"/>, with the file, the place in it and what
/// was expected. To add a question, write a class: the check finds it.
/// </summary>
public interface IQuestion
{
    void Ask(Pack pack, Faults faults);
}
