namespace MapRoom.Hud;

/// <summary>A row of switches for each computer player. A column's header switches the whole column.</summary>
public sealed class AiCheatsPanel : View
{
    private readonly List<AiPlayerCheatsItem> _items = [];
    private Template rowTemplate = null!;
    private Column rows = null!;
    private Plate skipMoves = null!, showTroopsData = null!, showTroopsMoves = null!, manualCommands = null!;

    public AiPlayerCheatsItem AddRow(string countryName)
    {
        var item = Create<AiPlayerCheatsItem>(rowTemplate, rows);
        item.ShowCountry(countryName);
        _items.Add(item);
        return item;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindColumn(skipMoves, item => item.skipMoveActivated, (item, isOn) => item.ActivateSkipMoveCheat(isOn));
        BindColumn(showTroopsData, item => item.showTroopsDataActivated, (item, isOn) => item.ActivateShowTroopsDataCheat(isOn));
        BindColumn(showTroopsMoves, item => item.showTroopsMovesActivated, (item, isOn) => item.ActivateShowTroopsMoveCheat(isOn));
        BindColumn(manualCommands, item => item.manualCommandsApplyActivated, (item, isOn) => item.ActivateManualCommandsApplyCheat(isOn));
    }

    private void BindColumn(Plate header, Predicate<AiPlayerCheatsItem> isOn, Action<AiPlayerCheatsItem, bool> activate) =>
        header.Click += (_, _) =>
        {
            var isAnyOff = !_items.TrueForAll(isOn);
            _items.ForEach(item => activate(item, isAnyOff));
        };
}
