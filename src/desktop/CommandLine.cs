using System.Globalization;
using MapRoom.Framework;

namespace MapRoom.Desktop;

/// <summary>The command line. Each option is a name followed by its value.</summary>
public sealed class CommandLine
{
    public const string Usage = """
        Map Room

        maproom [options]
          --data FOLDER        where the player's progress lies
          --cloud FOLDER       keeps a backup of the progress in this existing folder, which any
                               sync program may mirror; it is remembered, and "" forgets it
          --content FOLDER     where the game's assets lie
          --size WIDTHxHEIGHT  of the window
          --language CODE      en or ru
          --seed NUMBER        the same seed gives the same game
          --battle SCENARIO:COUNTRY:MISSION
                               starts with this battle, such as Europe1939:34:0; without
                               --data your own progress stays untouched
          --log full           log.txt also tells how every fight went
          --click PATH,PATH    clicks these controls one after another, such as
                               BattleHudWidget/PauseButton,PauseWidget/close
          --shot FILE          saves a picture of the window as PNG and quits
          --after SECONDS      when the picture is taken (5, or 1 after the last click)
        """;

    private static readonly string[] Names =
        ["--data", "--cloud", "--content", "--size", "--language", "--seed", "--battle", "--log", "--click", "--shot", "--after"];
    private readonly Dictionary<string, string> _values = [];

    private CommandLine(string[] arguments)
    {
        for (var i = 0; i < arguments.Length; i += 2)
        {
            if (!Names.Contains(arguments[i]) || i + 1 == arguments.Length)
                throw new ArgumentException($"Not understood: {arguments[i]}\n\n{Usage}");
            _values[arguments[i]] = arguments[i + 1];
        }
    }

    public string? DataPath => Find("--data");
    public string? CloudPath => Find("--cloud");
    public string? ContentPath => Find("--content");
    public string? Language => Find("--language");
    public bool IsLogFull => Find("--log") == "full";
    public string? Shot => Find("--shot");
    public string[] Clicks => Find("--click")?.Split(',') ?? [];

    public TimeSpan After =>
        TimeSpan.FromSeconds(Find("--after") is { } text ? float.Parse(text, CultureInfo.InvariantCulture) : Clicks.Length > 0 ? 1 : 5);

    public int? Seed => Find("--seed") is { } text ? int.Parse(text, CultureInfo.InvariantCulture) : null;

    public BattleStart? Battle
    {
        get
        {
            if (Find("--battle") is not { } text)
                return null;
            var words = text.Split(':');
            return new BattleStart(words[0], int.Parse(words[1], CultureInfo.InvariantCulture),
                int.Parse(words[2], CultureInfo.InvariantCulture));
        }
    }

    /// <summary>(0, 0) lets the window choose its size.</summary>
    public (int Width, int Height) Size
    {
        get
        {
            if (Find("--size") is not { } text)
                return (0, 0);
            var numbers = text.Split('x');
            return (int.Parse(numbers[0], CultureInfo.InvariantCulture), int.Parse(numbers[1], CultureInfo.InvariantCulture));
        }
    }

    /// <summary>Throws an <see cref="ArgumentException"/> with the usage text when an option is unknown or malformed.</summary>
    public static CommandLine Parse(string[] arguments)
    {
        var line = new CommandLine(arguments);
        try
        {
            _ = (line.After, line.Seed, line.Size, line.Battle);
            return line;
        }
        catch (Exception error) when (error is ArgumentException or FormatException or OverflowException or IndexOutOfRangeException)
        {
            throw new ArgumentException($"A number is wrong.\n\n{Usage}", error);
        }
    }

    private string? Find(string name) => _values.GetValueOrDefault(name);
}
