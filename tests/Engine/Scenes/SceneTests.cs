namespace Tests.Loading;

public class SceneTests
{
    private static readonly List<string> s_said = [];
    private DataFolder _files;

    [SetUp]
    public void Start()
    {
        s_said.Clear();
        _files = new DataFolder();
    }

    [TearDown]
    public void End() => _files.Dispose();

    [Test]
    public void AFileSetsFieldsOfEveryKind()
    {
        _files.With("Settings.asset.yaml", "Settings: { volume: 0.5 }").Load("""
            objects:
              Box:
                at: [1, 2]
                turn: 90
                scale: [2, 3]
                opacity: 0.5
                Things:
                  count: 3
                  label: none
                  place: [1, 2, 3]
                  tint: coral
                  kind: Second
                  kinds: [First, Second]
                  range: { max: 7 }
                  maybe: 4
                  names: [a, b]
                  settings: Settings
                  lamps: [Lamps/*, none]
                objects:
                  Lamps: { objects: { One: { Lamp }, Two: { Lamp: }, Stand: } }
            """);

        var box = Scenes.Find<Things>()!;
        Assert.Multiple(() =>
        {
            Assert.That(box.Object.LocalPosition, Is.EqualTo(new Vector3(1, 2, 0)));
            Assert.That(box.Object.LocalScale, Is.EqualTo(new Vector3(2, 3, 1)));
            Assert.That(box.Object.LocalAngles.Z, Is.EqualTo(90).Within(0.01));
            Assert.That(box.ToString(), Is.EqualTo("3 none <1, 2, 3> #FF7A66 Second First, Second 1..7 4 a,b 0.5 One,Two,null silent"));
        });
    }

    [Flags]
    private enum Kind { None, First, Second }

    private sealed class Range
    {
        public int Min = 1, Max = 5;
    }

    private sealed class Settings : Asset
    {
        [FromScene] private float _volume;

        public float Volume => _volume;
    }

    private sealed class Lamp : Component;

    private sealed class Things : Component
    {
        [FromScene] private int _count;
        [FromScene] private string _label = "";
        [FromScene] private Vector3 _place;
        [FromScene] private Color _tint;
        [FromScene] private Kind _kind, _kinds;
        [FromScene] private Range _range = new();
        [FromScene] private float? _maybe;
        [FromScene] private string[] _names = [];
        [FromScene] private Settings _settings;
        [FromScene] private List<Lamp?> _lamps = [];
        [FromScene] private string _silent = "silent";

        public override string ToString() => string.Join(' ', _count, _label, _place, $"#{(int)(_tint.R * 255):X2}{(int)(_tint.G * 255):X2}{(int)(_tint.B * 255):X2}",
            _kind, _kinds, $"{_range.Min}..{_range.Max}", _maybe, string.Join(',', _names), _settings.Volume,
            string.Join(',', _lamps.Select(lamp => lamp?.Object.Name ?? "null")), _silent);
    }
}
