using Myra.Graphics2D.UI;

namespace MapRoom.Diplomacy;

/// <summary>An envelope travels from flag to flag until the answer is stamped in its place.</summary>
public sealed class DiplomacyWaitingWidget : GuiWidget, IDiplomacyWaitingView
{
    private const float WaitingSeconds = 7, AnswerSeconds = 2;

    private TextLabel headerLocalizer = null!, fromCountryNameLocalizer = null!, toCountryNameLocalizer = null!, resultLocalizer = null!;
    private Flag fromCountryFlag = null!, toCountryFlag = null!;
    private TravellingEnvelope waitingAnimObj = null!;
    private Widget stamp = null!;
    private Picture stampSign = null!;
    private Routine? _waiting;

    public event ActionResultSoundPlayDelegate? OnPlayResultSound;

    public override bool closesBelowOthers => true;

    public override bool holdsReplay => true;

    public void Show(IDiplomacyWaitingInfo info)
    {
        headerLocalizer.Term = "diplomacy/ID_WAITING_" + info.action.ToString().ToUpperInvariant();
        fromCountryFlag.Sprite = info.fromCountryFlag;
        fromCountryNameLocalizer.Term = info.fromCountryNameId;
        toCountryFlag.Sprite = info.toCountryFlag;
        toCountryNameLocalizer.Term = info.toCountryNameId;
        PrepareStamp(info);
        Open();
        _waiting = StartRoutine(Wait(info.result));
    }

    /// <summary>The routine ends first: whoever hears of the closing may show the next dialog, which it would close.</summary>
    public override void Close()
    {
        _waiting?.Stop();
        waitingAnimObj.SetActive(false);
        base.Close();
    }

    private void PrepareStamp(IDiplomacyWaitingInfo info)
    {
        stamp.Visible = false;
        stamp.Background = Skin.Current.Frame(info.result ? "stamp_good" : "stamp_bad");
        stampSign.Name = info.result ? "hud_apply_moves" : "ui_close";
        stampSign.Tone = resultLocalizer.Tone = info.result ? Tone.Good : Tone.Foe;
        resultLocalizer.Term = info.resultId;
    }

    private IEnumerator Wait(bool result)
    {
        waitingAnimObj.SetActive(true);
        yield return new Seconds(WaitingSeconds);
        waitingAnimObj.SetActive(false);
        stamp.Visible = true;
        OnPlayResultSound?.Invoke(result);
        yield return new Seconds(AnswerSeconds);
        Close();
    }
}
