namespace MapRoom.Events;

/// <summary>Closes only by one of its options: the playback waits for the answer.</summary>
public sealed class EventWithOptionsWidget : GuiWidget, IEventWithOptionsView
{
    private TextLabel header = null!, description = null!;
    private TextLabel[] optionsText = null!;
    private Plate[] options = null!;

    public event EventOptionChosen? OnOptionChosen;

    public void Show(IEventWithOptionsUIInfo eventInfo)
    {
        header.Term = eventInfo.headerId;
        description.Term = eventInfo.descriptionId;
        foreach (var (optionNumber, text) in optionsText.Index())
            ShowOption(text, eventInfo.GetOptionId(optionNumber), eventInfo.GetOptionPrice(optionNumber));
        Open();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (optionNumber, option) in options.Index())
            option.Click += (_, _) => OnOptionButtonClicked(optionNumber);
    }

    private static void ShowOption(TextLabel label, string optionId, string price)
    {
        label.SetParameter("OPTION", optionId);
        label.SetParameter("PRICE", price);
        label.Term = price == "" ? optionId : "events/ID_OPTION_WITH_PRICE";
    }

    private void OnOptionButtonClicked(int optionNumber)
    {
        Close();
        OnOptionChosen?.Invoke(optionNumber);
    }
}
