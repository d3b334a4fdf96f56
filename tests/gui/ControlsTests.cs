/*
 * Tests single controls and text helpers without starting a game, mostly by setting a property and
 * reading back a text, a size or a position. A TextLabel returns its tagged text from its own
 * Text, while the Text of the underlying Label holds the commands made from it; tests that need
 * the commands therefore cast to Label. Layout is checked through measured widths, so no expected
 * pixel widths of letters are written down.
 */
using FontStashSharp.RichText;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D.UI;

namespace MapRoom.Tests.Gui;

[Collection("Screens")]
public sealed class ControlsTests : IDisposable
{
    /// <summary>
    /// Made before each test case and disposed after it, so the controls are built and measured
    /// while it exists.
    /// </summary>
    private readonly TestWindows _windows = new();

    public void Dispose() => _windows.Dispose();

    /// <summary>
    /// Roman numerals have no zero and no negative numbers, so both give an empty text. 1994 is put
    /// together from M, CM, XC and IV.
    /// </summary>
    [Theory]
    [InlineData(1994, "MCMXCIV")]
    [InlineData(4, "IV")]
    [InlineData(0, "")]
    [InlineData(-3, "")]
    public void Numbers_can_be_roman(int number, string text) => Assert.Equal(text, RomanNumberLabel.ToRoman(number));

    /// <summary>
    /// The y axis points down, so a line to the right has angle 0 and a line downwards has 90.
    /// Straight up is 180 from down's opposite case only in the row (-10, 0); the row (0, -10) is a
    /// line to the left.
    /// </summary>
    [Theory]
    [InlineData(0, 10, 0)]
    [InlineData(10, 0, 90)]
    [InlineData(-10, 0, -90)]
    [InlineData(0, -10, 180)]
    public void Connection_lines_turn_to_their_end(int right, int down, float angle) =>
        Assert.Equal(angle, TreeElementConnectLine.AngleBetween(new Vector2(5, 5), new Vector2(5 + right, 5 + down)));

    /// <summary>"/" begins a command of the label, so a name with one would garble the text.</summary>
    [Theory]
    [InlineData("1/2 of <color=#aabbcc>Łódź</color>", "1//2 of /c[#aabbcc]Łódź/cd")]
    [InlineData("a<br>b\nc", "a/nb/nc")]
    [InlineData("Hold <color=#aabbcc>Łódź</color>.", "Hold /c[#aabbcc]Łódź./cd")]
    [InlineData("<color=#00ff00><s>Done</s></color>", "/c[#b5d184]/tsDone/td/cd")]
    [InlineData("5<sprite=\"text_icons\" name=\"gold\">", "5/i[gold]")]
    [InlineData("a < b", "a < b")]
    [InlineData("+1234567", "+1,234,567")]
    [InlineData("999", "999")]
    [InlineData("1939-45", "1939-45")]
    public void Texts_keep_their_tags(string text, string commands) => Assert.Equal(commands, ((Label)new TextLabel { Text = text }).Text);

    [Fact]
    public void A_line_does_not_end_inside_a_number()
    {
        var label = new TextLabel { Text = "Armour 1.25", Wrap = true };
        // Three pixels less than the full width means that the last word no longer fits. A break
        // after the point would leave "Armour 1." on the first line, which is wider than the
        // expected "Armour ".
        var nearlyEnough = label.Measure(new Point(1000, 1000)).X - 3;

        var firstLine = label.Measure(new Point(nearlyEnough, 1000)).X;

        Assert.Equal(new TextLabel { Text = "Armour " }.Measure(new Point(1000, 1000)).X, firstLine);
    }

    /// <summary>Icons are written as "#".</summary>
    [Theory]
    [InlineData("Open all missions at once for 1000<sprite=\"a\" name=\"gold\">.", "1000#.")]
    [InlineData("They arrive at your bases <sprite=\"a\" name=\"gold\">.", "bases #.")]
    [InlineData("Romania sends you <sprite=\"a\" name=\"gold\"> <color=#f2b75f>500</color>.", "# 500.")]
    [InlineData("The sign <sprite=\"a\" name=\"gold\"> marks a province", "# marks")]
    [InlineData("Unlocking it costs <color=#f2b75f>100</color> influence points.", "100 influence")]
    [InlineData("Ваш срок — 6 ходов на всё", "6 ходов")]
    public void What_belongs_together_stays_on_one_line(string text, string together)
    {
        var label = new TextLabel("reading") { Text = text };
        // Tries 164 widths from 110 to 599, so the critical spot meets the end of a line at many
        // places. At each width one line must hold the whole phrase.
        for (var width = 110; width < 600; width += 3)
        {
            var layout = new RichTextLayout { Font = label.Font, Text = ((Label)label).Text, Width = width };
            var lines = layout.Lines.Select(line => string.Concat(line.Chunks.Select(Write))).ToArray();
            Assert.True(Array.Exists(lines, line => line.Contains(together, StringComparison.Ordinal)), string.Join('|', lines));
        }

        // Chunks other than words and pictures add nothing to the line, so they cannot split the
        // phrase that is searched for.
        static string Write(BaseChunk chunk) => chunk switch { TextChunk words => words.Text, ImageChunk => "#", _ => "" };
    }

    [Fact]
    public void A_term_takes_named_parameters_that_may_be_terms()
    {
        var label = new TextLabel { Term = "map/ID_UNLOCK_SCENARIO_QUESTION" };
        // This value is itself a term and appears translated, as "Europe 1941". The value 40 is no
        // term and is inserted as it stands, and an unknown term below shows its own key.
        label.SetParameter("PARAM0", "scenarios/ID_EUROPE1941_NAME");
        label.SetParameter("PARAM1", "40");

        Assert.Equal("“Europe 1941” costs <color=#f2b75f>40</color> credits.", label.Text);
        Assert.Equal("no/such_term", new TextLabel { Term = "no/such_term" }.Text);
    }

    [Theory]
    [InlineData("primary", 1)]
    [InlineData("danger", 0)]
    public void Return_presses_what_can_be_undone(string style, int clicks)
    {
        var plate = new Plate(style);
        // Each click counts the expected number down, so 0 at the end means exactly as many clicks
        // as expected. An unwanted click on the danger plate would give -1.
        plate.Click += (_, _) => clicks--;
        plate.OnKeyDown(Keys.Enter);
        Assert.Equal(0, clicks);
    }

    [Fact]
    public void A_row_shares_what_is_left_and_forgets_hidden_children()
    {
        var first = new Panel { Width = 100 };
        var hidden = new Panel { Width = 500, Visible = false };
        var rest = new Panel();
        // The child marked with Fill gets the width that the others leave.
        LinearPanel.Fill.SetValue(rest, true);
        var row = new Row { Gap = 10, Widgets = { first, hidden, rest } };

        row.Arrange(new Rectangle(0, 0, 400, 50));

        // 400 less 100 for the first child and 10 for one gap leaves 290, starting at 110. The
        // hidden child takes neither its 500 nor a gap of its own; with a second gap the rest
        // would be 280.
        Assert.Equal(290, rest.Bounds.Width);
        Assert.Equal(new Point(110, 0), rest.ToGlobal(Point.Zero));
    }
}
