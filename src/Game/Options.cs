using System.Globalization;

/// <summary>What stands on the command line.</summary>
internal sealed record Options
{
    // What drawing on such a picture needs is more than a computer has.
    private const int Largest = 8192;

    private const string Help = """
        --scene NAME       opens this scene
        --window           in a window instead of the whole screen
        --language ru|en
        --saves FOLDER     keeps saves there
        --picture FILE     writes what the scene shows into a PNG file and ends; needs no screen
          --size 1280x720
          --after 2        seconds
        --robot FILE       plays a list of taps and ends
        --sounds FILE      writes all that is heard into a WAV file, and a list of it beside it
        """;

    public string? Scene { get; private set; }

    public string? Language { get; private set; }

    public string? Saves { get; private set; }

    public string? Picture { get; private set; }

    public string? Robot { get; private set; }

    public string? Sounds { get; private set; }

    public bool Window { get; private set; }

    public float After { get; private set; } = 2;

    public int Width { get; private set; } = 1280;

    public int Height { get; private set; } = 720;

    /// <summary>None when something is wrong; then `complaint` says what and what there is.</summary>
    public static Options? Parse(string[] args, out string complaint)
    {
        complaint = Help;
        var options = new Options();
        for (int i = 0; i < args.Length; i++)
        {
            string name = args[i];
            if (name == "--window")
                options.Window = true;
            else if (i + 1 == args.Length || !options.Take(name, args[++i]))
            {
                complaint = $"Can't use '{name}{(i < args.Length && args[i] != name ? " " + args[i] : "")}'\n{Help}";
                return null;
            }
        }
        return options;
    }

    private bool Take(string name, string value)
    {
        switch (name)
        {
            case "--scene":
                Scene = value;
                return true;
            case "--language":
                Language = value;
                return value is "ru" or "en";
            case "--saves":
                Saves = value;
                return true;
            case "--picture":
                Picture = value;
                return true;
            case "--robot":
                Robot = value;
                return true;
            case "--sounds":
                Sounds = value;
                return true;
            case "--after":
                bool isNumber = float.TryParse(value, CultureInfo.InvariantCulture, out float after);
                After = after;
                return isNumber && after >= 0;
            case "--size":
                string[] sides = value.Split('x');
                if (sides.Length != 2 || !int.TryParse(sides[0], out int width) || !int.TryParse(sides[1], out int height) || width is < 1 or > Largest || height is < 1 or > Largest)
                    return false;
                (Width, Height) = (width, height);
                return true;
            default:
                return false;
        }
    }
}
