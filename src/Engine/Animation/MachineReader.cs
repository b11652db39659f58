namespace Engine;

/// <summary>Reads a machine: parameters, states with tracks, calls and exits, and further layers.</summary>
internal sealed class MachineReader
{
    private readonly List<Parameter> _parameters = [];
    private readonly List<TrackTarget> _targets = [];
    private readonly Dictionary<string, int> _targetsByName = [];

    public static Machine Read(DataNode content)
    {
        var reader = new MachineReader();
        foreach (var (key, value) in content["parameters"]?.Map("parameters have names and start values") ?? [])
            reader._parameters.Add(Parameter(key.Text!, value));
        var layers = new List<MachineLayer> { reader.Layer("Base", content) };
        foreach (var (key, value) in content["layers"]?.Map("layers have names and contents") ?? [])
            layers.Add(reader.Layer(key.Text!, value));
        foreach (var (key, _) in content.Entries!)
            if (key.Text is not ("parameters" or "states" or "any" or "layers"))
                throw key.Error($"a machine has parameters, states, any and layers, not '{key.Text}'");
        // Early states don't know yet what later ones drive.
        foreach (var layer in layers)
            foreach (var state in layer.States)
            {
                var tracks = state.Tracks;
                Array.Resize(ref tracks, reader._targets.Count);
                state.Tracks = tracks;
            }
        return new Machine([.. reader._parameters], [.. layers], [.. reader._targets]);
    }

    private static Parameter Parameter(string name, DataNode value) => value.Text switch
    {
        "trigger" => new(name, ParameterKind.Trigger, 0),
        "true" => new(name, ParameterKind.Bool, 1),
        "false" => new(name, ParameterKind.Bool, 0),
        { } text => new(name, text.Contains('.') ? ParameterKind.Float : ParameterKind.Int, DataValues.Number(value)),
        null => throw value.Error("a parameter is trigger, true, false or a number"),
    };

    private MachineLayer Layer(string name, DataNode content)
    {
        var states = content["states"]?.Map("states have names and contents") is { Count: > 0 } given ? given : throw content.Error("a machine needs 'states'");
        string[] names = [.. states.Select(state => state.Key.Text!)];
        float weight = content["weight"] is { } share ? DataValues.Number(share) : 1;
        var any = content["any"] is { } exits ? Exits(exits, names) : [];
        return new MachineLayer(name, weight, [.. states.Select(state => State(state.Key.Text!, $"{name}.{state.Key.Text}", state.Value, names))], any);
    }

    private ClipState State(string name, string path, DataNode content, string[] states)
    {
        var state = new ClipState(name, path);
        var entries = content.Map("a state has { } with tracks and exits");
        var ease = content["ease"] is { } own ? DataValues.Ease(own) : Ease.Smooth;
        var tracks = new Track?[_targets.Count + entries.Count];
        foreach (var (key, value) in entries)
        {
            switch (key.Text)
            {
                case "to":
                    state.Exits = Exits(value, states);
                    break;
                case "call":
                    state.Calls = [.. value.Map("calls have their times: { 0.1: Speaker/Play }")
                        .SelectMany(at => (at.Value.Items ?? [at.Value]).Select(call => (DataValues.Number(at.Key), call))).OrderBy(call => call.Item1)];
                    break;
                case "loop":
                    state.Loops = (bool)DataValues.Read(typeof(bool), value)!;
                    break;
                case "speed":
                    state.Speed = NumberOrParameter(value);
                    break;
                case "start":
                    state.Start = NumberOrParameter(value);
                    break;
                case "ease":
                    break;
                default:
                    int target = Target(key);
                    tracks[target] = _targets[target].Read(value, ease);
                    break;
            }
        }
        state.Tracks = tracks;
        state.Length = tracks.Select(track => track?.Length ?? 0).Concat(state.Calls.Select(call => call.At)).DefaultIfEmpty(0).Max();
        return state;
    }

    private int Target(DataNode key)
    {
        if (_targetsByName.TryGetValue(key.Text!, out int known))
            return known;
        _targets.Add(TrackTarget.Find(key));
        return _targetsByName[key.Text!] = _targets.Count - 1;
    }

    private (float Number, int Parameter) NumberOrParameter(DataNode value)
    {
        int parameter = _parameters.FindIndex(it => it.Name == value.Text);
        return parameter >= 0 ? (0, parameter) : (DataValues.Number(value), -1);
    }

    // `{ Shown: end, Hidden: { when: not Visible, in: 0.1 } }`; a list holds several ways to the same state.
    private Exit[] Exits(DataNode exits, string[] states) =>
        [.. exits.Map("exits have a state's name and a condition: { Shown: end }").SelectMany(exit => (exit.Value.Items ?? [exit.Value]).Select(way => Exit(exit.Key, way, states)))];

    private Exit Exit(DataNode to, DataNode way, string[] states)
    {
        int state = Array.IndexOf(states, to.Text);
        if (state < 0)
            throw to.Error($"no state '{to.Text}'" + Nearest.Hint(to.Text!, states));
        foreach (var (key, _) in way.Entries ?? [])
            if (key.Text is not ("when" or "in" or "ease"))
                throw key.Error($"an exit has when, in and ease, not '{key.Text}'");
        var when = way.Entries == null ? way : way["when"] ?? throw way.Error("an exit needs 'when'");
        float blend = way["in"] is { } seconds ? DataValues.Number(seconds) : 0;
        string conditions = when.Text ?? throw when.Error("a condition is wanted here, like `end` or `not Visible`");
        return new Exit(state, [.. conditions.Split(" and ").Select(text => Condition(text, when))], blend, way["ease"] is { } ease ? DataValues.Ease(ease) : Ease.Linear);
    }

    private Condition Condition(string text, DataNode node)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words is ["end"])
            return new Condition(-1, 0, 0);
        bool isNot = words is ["not", _];
        string name = isNot ? words[1] : words.FirstOrDefault("");
        int parameter = _parameters.FindIndex(it => it.Name == name);
        if (parameter < 0)
            throw node.Error($"no parameter '{name}'" + Nearest.Hint(name, _parameters.Select(it => it.Name).Append("end")));
        return words switch
        {
            [_] or ["not", _] => new Condition(parameter, 0, 0, Not: !isNot),
            [_, "<" or "=" or ">", var number] => new Condition(parameter, "<=>".IndexOf(words[1][0]) - 1, DataValues.Number(node.Piece(number))),
            _ => throw node.Error($"'{text}' is no condition; write `{name}`, `not {name}` or `{name} > 2`"),
        };
    }
}
