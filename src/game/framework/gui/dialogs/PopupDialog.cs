namespace MapRoom.Framework;

/// <summary>A window with one text.</summary>
public abstract class PopupDialog : GuiWidget
{
    private protected TextLabel label = null!;

    protected ISoundsPlayer soundsPlayer { get; private set; } = null!;

    [Inject]
    public void Construct(ISoundsPlayer soundsPlayer) => this.soundsPlayer = soundsPlayer;

    /// <summary>A localised text takes its parameters as {[PARAM0]}, any other as {0}.</summary>
    protected void ShowWith(string text, bool localize, string[]? parameters)
    {
        Fill(text, localize, parameters);
        Open();
    }

    protected void Fill(string text, bool localize, string[]? parameters)
    {
        if (localize)
            Localize(text, parameters ?? []);
        else
            label.Text = parameters is { Length: > 0 } ? string.Format(CultureInfo.InvariantCulture, text, parameters) : text;
    }

    private void Localize(string term, string[] parameters)
    {
        label.Term = term;
        for (var i = 0; i < parameters.Length; i++)
            label.SetParameter("PARAM" + i.ToText(), parameters[i]);
    }
}
