namespace MapRoom.Meta;

public interface ISaveTypeSelectorView
{
    /// <summary>True for this computer only.</summary>
    event Action<bool> OnSaveTypeSelected;

    void Show();

    void Destroy();
}
