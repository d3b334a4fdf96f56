namespace MapRoom.Framework;

/// <summary>Every switch also says its state in a word.</summary>
public static class SwitchWord
{
    public static void Show(this Switch control, bool isOn, TextLabel word)
    {
        control.IsOn = isOn;
        word.Term = isOn ? "ui/ID_ON" : "ui/ID_OFF";
        word.Tone = isOn ? Tone.Good : Tone.Second;
    }
}
