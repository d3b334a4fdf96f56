namespace MapRoom.Meta;

public interface ILanguageChooser
{
    void Show();
}
