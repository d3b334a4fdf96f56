/*
 * Lets the player mark cloud or offline saves, and reports the choice only on confirm.
 * SaveTypeActivated keeps the two plates opposite to each other.
 */
namespace MapRoom.Meta;

public sealed class SaveTypeSelectorWidget : SingleUseWidget, ISaveTypeSelectorView
{
    private Plate cloudSaves = null!, offlineSaves = null!, confirm = null!;

    public event Action<bool>? OnSaveTypeSelected;

    public void Show() => Open();

    protected override void OnCreated()
    {
        base.OnCreated();
        cloudSaves.Click += (_, _) => SaveTypeActivated(offlineOnly: false);
        offlineSaves.Click += (_, _) => SaveTypeActivated(offlineOnly: true);
        confirm.Click += (_, _) => SelectionPerformed();
    }

    private void SaveTypeActivated(bool offlineOnly)
    {
        cloudSaves.Selected = !offlineOnly;
        offlineSaves.Selected = offlineOnly;
    }

    /// <summary>
    /// Reads the offline plate alone: true means this computer only, and false, also when nothing
    /// was marked, means the cloud.
    /// </summary>
    private void SelectionPerformed() => OnSaveTypeSelected?.Invoke(offlineSaves.Selected);
}
