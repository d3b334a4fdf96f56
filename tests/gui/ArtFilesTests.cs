/*
 * Checks that art is looked up for the language first and falls back to the plain file where no
 * picture for that language exists.
 */
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Gui;

public sealed class ArtFilesTests
{
    [Theory]
    [InlineData("menu", "ru", "menu_ru.jpg")]
    [InlineData("menu", "en", "menu.jpg")]
    [InlineData("scenario_1939", "ru", "scenario_1939.jpg")]
    public void A_picture_with_names_speaks_the_player_s_language(string name, string language, string file) =>
        Assert.Equal(file, Path.GetFileName(new ContentFolder(Folders.Content).GetArt(name, language)));
}
