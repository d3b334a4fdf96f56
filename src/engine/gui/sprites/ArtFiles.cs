using MapRoom.Engine.Assets;

namespace MapRoom.Engine.Gui;

/// <summary>The files of large pictures. One that shows words can have a version for a language, such as "menu_ru".</summary>
public static class ArtFiles
{
    private const string Folder = "sprites/art/", Extension = ".jpg";

    public static string GetArt(this ContentFolder content, string name, string language) =>
        content.Find($"{Folder}{name}_{language}", Extension) ?? content.Get(Folder + name, Extension);
}
