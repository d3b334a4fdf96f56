namespace MapRoom.Meta;

public delegate void SavesTypeSelectedDelegate(bool localOnly);

/// <summary>Asks where the progress is to be kept.</summary>
public interface ISaveTypeSelector
{
    void Show(SavesTypeSelectedDelegate selectedCallback);
}
