using Myra.Graphics2D.UI;

namespace MapRoom.DiplomacyAi;

/// <summary>A letter with two answers. It closes only through its controller: the playback waits for the answer.</summary>
public abstract class DiplomacyViewWithOptions : GuiWidget, IDiplomacyViewWithOptions
{
    private const float TipSeconds = 2;

    private Plate acceptButton = null!, refuseButton = null!;
    private Widget diplomacyTip = null!;
    private TextLabel acceptButtonText = null!, diplomacyTipText = null!;
    private bool _isAcceptEnabled;
    private Routine? _tip;

    public event AnswerDiplomacyOfferDelegate? OnOfferAccepted;
    public event AnswerDiplomacyOfferDelegate? OnOfferRefused;

    public void SetDiplomacyPoints(int currentDiplomacyPoints) => diplomacyTipText.SetParameter("POINTS", currentDiplomacyPoints.ToText());

    protected TextLabel acceptText => acceptButtonText;

    /// <summary>The button only looks disabled: the pointer on it and a click tell why.</summary>
    protected void EnableAcceptOption(bool enabled, string tipTerm = "diplomacy/ID_POINTS_TIP")
    {
        _isAcceptEnabled = enabled;
        acceptButton.Background = Look("normal");
        acceptButton.OverBackground = Look("hover");
        acceptButton.PressedBackground = Look("pressed");
        acceptButtonText.Tone = enabled ? Tone.Main : Tone.Foe;
        diplomacyTipText.Term = tipTerm;
        acceptButton.Tooltip = enabled ? null : diplomacyTipText.Text;
        _tip?.Stop();
        diplomacyTip.Visible = false;

        Myra.Graphics2D.IBrush Look(string state) => Skin.Current.Frame("btn_primary_" + (enabled ? state : "disabled"));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        acceptButton.Click += (_, _) => OnAccept();
        refuseButton.Click += (_, _) => OnOfferRefused?.Invoke();
    }

    private void OnAccept()
    {
        if (_isAcceptEnabled)
            OnOfferAccepted?.Invoke();
        else if (!diplomacyTip.Visible)
            _tip = StartRoutine(ShowDiplomacyTip());
    }

    /// <summary>The tooltip would say the same beside it.</summary>
    private IEnumerator ShowDiplomacyTip()
    {
        acceptButton.Tooltip = null;
        diplomacyTip.Visible = true;
        yield return new Seconds(TipSeconds);
        diplomacyTip.Visible = false;
        acceptButton.Tooltip = diplomacyTipText.Text;
    }
}
