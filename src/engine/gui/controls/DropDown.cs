using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>One choice of many. A click on "header" unfolds the list "options" below it, and a click on an option folds it again.</summary>
public sealed class DropDown : LinearPanel
{
    private const int RowHeight = 40, ListHeight = 180, TextInset = 12, ChevronSize = 16;
    private readonly List<string> _options = [];
    private readonly Column _rows = new() { Id = "options" };
    private readonly ScrollArea _list = new() { Visible = false, MaxHeight = Skin.Current.Lengths.Of(ListHeight) };
    private readonly TextLabel _chosen = CreateLabel("");

    public DropDown() : base(isColumn: true)
    {
        var header = CreatePlate("input", CreateHeaderContent(), () => _list.Visible = !_list.Visible && _options.Count > 0);
        header.Id = "header";
        _list.Content = _rows;
        Widgets.Add(header);
        Widgets.Add(_list);
    }

    /// <summary>The player has chosen another option.</summary>
    public event Action? Changed;

    /// <summary>-1 while nothing is chosen.</summary>
    public int SelectedIndex { get; private set; } = -1;

    public string? SelectedText => SelectedIndex < 0 ? null : _options[SelectedIndex];

    public void AddOptions(IEnumerable<string> options)
    {
        foreach (var option in options)
        {
            var index = _options.Count;
            _options.Add(option);
            _rows.Widgets.Add(CreatePlate("row", CreateLabel(option), () => Choose(index)));
        }
    }

    /// <summary>Raises no event. An index without an option chooses nothing.</summary>
    public void Select(int index)
    {
        SelectedIndex = index >= 0 && index < _options.Count ? index : -1;
        _chosen.Text = SelectedText ?? "";
        for (var i = 0; i < _options.Count; i++)
            ((Plate)_rows.Widgets[i]).Selected = i == SelectedIndex;
    }

    private void Choose(int index)
    {
        _list.Visible = false;
        if (index == SelectedIndex)
            return;
        Select(index);
        Changed?.Invoke();
    }

    private Row CreateHeaderContent()
    {
        var content = new Row();
        Fill.SetValue(_chosen, true);
        content.Widgets.Add(_chosen);
        content.Widgets.Add(new Picture { Size = ChevronSize, Name = "ui_chevron_down", VerticalAlignment = VerticalAlignment.Center });
        return content;
    }

    private static TextLabel CreateLabel(string text) => new() { Text = text, VerticalAlignment = VerticalAlignment.Center };

    private static Plate CreatePlate(string style, Widget content, Action clicked)
    {
        var plate = new Plate(style)
        {
            Content = content,
            Height = Skin.Current.Lengths.Of(RowHeight),
            Padding = new(Skin.Current.Lengths.Of(TextInset), 0),
            HorizontalAlignment = HorizontalAlignment.Stretch,
        };
        plate.Click += (_, _) => clicked();
        return plate;
    }
}
