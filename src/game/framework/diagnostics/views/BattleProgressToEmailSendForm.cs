/*
 * Collects a subject and a description and raises events when the form opens, when the tester
 * sends and when the toggle changes. A send hides the button and shows a waiting status; the owner
 * must answer with ShowEmailStatus, which shows the result for two seconds and then brings the
 * button back. While the toggle is on, the fields are read-only, so the subject given to the
 * listeners stays as it was.
 */
using Myra.Graphics2D.UI;

namespace MapRoom.Framework;

/// <summary>A tester's form for mailing the stored battle. It only raises events; whoever shows it does the sending.</summary>
public sealed class BattleProgressToEmailSendForm : View
{
    public const string Address = "prefab/ui/debug/battle_progress_email_form";
    private const float StatusSeconds = 2;
    private TextInput subject = null!, description = null!;
    private TextLabel statusLabel = null!;
    private Panel form = null!;
    private Plate sendButton = null!, close = null!;
    private Switch emailEachSaveToggle = null!;

    /// <summary>With the subject and the description.</summary>
    public event Action<string, string>? OnSend;

    public event Action? OnOpened;

    /// <summary>With the subject while the toggle is on.</summary>
    public event Action<bool, string?>? OnEmailEachSaveToggleChanged;

    public void OpenForm()
    {
        // Cleared before OnOpened is raised, so that a listener can fill the form in response
        // without losing its text.
        subject.Text = description.Text = "";
        form.Visible = true;
        OnOpened?.Invoke();
    }

    public void FillForm(string subjectText, bool emailEachSave)
    {
        // Set before the toggle, because the toggle's event hands on the subject as it is at that
        // moment.
        subject.Text = subjectText;
        // An unchanged toggle raises no event, so filling the form again does not notify the
        // listeners twice.
        if (emailEachSaveToggle.IsOn == emailEachSave)
            return;
        emailEachSaveToggle.IsOn = emailEachSave;
        // Called by hand so that the fields, the button and the listeners follow a state set from
        // code as they follow a click.
        EmailEachSaveToggleValueChanged(emailEachSave);
    }

    public void CloseForm() => form.Visible = false;

    public void ShowEmailStatus(bool success) => StartRoutine(ShowForAWhile(success ? "SAVE EMAIL SUCCESS" : "SAVE EMAIL FAILED"));

    protected override void OnCreated()
    {
        base.OnCreated();
        close.Click += (_, _) => CloseForm();
        sendButton.Click += (_, _) => SendButtonClicked();
        emailEachSaveToggle.FlipOnClick(EmailEachSaveToggleValueChanged);
    }

    private void SendButtonClicked()
    {
        // Hidden until the result is in, so that a second click cannot send the same mail again.
        sendButton.Visible = false;
        ShowStatus("WAITING FOR RESULT");
        OnSend?.Invoke(subject.Text, description.Text);
    }

    private void EmailEachSaveToggleValueChanged(bool isOn)
    {
        subject.IsReadOnly = description.IsReadOnly = isOn;
        sendButton.Visible = !isOn;
        OnEmailEachSaveToggleChanged?.Invoke(isOn, isOn ? subject.Text : null);
    }

    private IEnumerator ShowForAWhile(string status)
    {
        ShowStatus(status);
        yield return new Seconds(StatusSeconds);
        statusLabel.Visible = false;
        sendButton.Visible = true;
    }

    private void ShowStatus(string status)
    {
        statusLabel.Text = status;
        statusLabel.Visible = true;
    }
}
