using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class GoalTextsTests
{
    [Theory]
    [InlineData("en", 1, "Hold Minsk for 1 turn", "Hold Minsk for 1 more turn")]
    [InlineData("en", 4, "Hold Minsk for 4 turns in a row", "Hold Minsk for 4 more turns in a row")]
    [InlineData("ru", 1, "Удерживать 1 ход: Минск", "Удерживать ещё 1 ход: Минск")]
    [InlineData("ru", 4, "Удерживать 4 хода подряд: Минск", "Удерживать ещё 4 хода подряд: Минск")]
    public void Only_several_turns_can_be_in_a_row(string language, int turns, string atFirst, string later)
    {
        var texts = new TextBook(new ContentFolder(Folders.Content));
        texts.SetLanguage(language);
        var province = language == "en" ? "Minsk" : "Минск";

        Assert.Equal([atFirst, later], ((string[])["missions/ID_TASK_HOLD", "missions/ID_TASK_HOLD_WITH_COUNTER"]).Select(term =>
            texts.Grammar.Apply(texts.Find(term)!.Fill("[turns]", turns).Fill("[counter]", turns).Fill("[provinces]", province))));
    }
}
