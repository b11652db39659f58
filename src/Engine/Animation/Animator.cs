using System.Globalization;

namespace Engine;

/// <summary>
/// Plays a machine on its object and what stands below it. All animators take their poses first, then come the events and calls of their clips.
/// </summary>
public class Animator : Component
{
    private static readonly Dictionary<string, int> s_ids = [];
    private static readonly List<Animator?> s_live = [];
    private static List<Report> s_reports = [], s_reporting = [];

    private readonly Dictionary<SceneObject, Sway> _sways = [];
    private readonly Dictionary<DataNode, Action> _calls = [];
    private Machine? _machine;
    private LayerPlay[]? _layers;
    private Channel[]? _channels;
    private float[] _values = [];

    // What the object's file says about the parameters.
    [FromScene] private Dictionary<string, string>? _set;

    // Where it begins, if not at the machine's first state.
    [FromScene] private string? _state;

    public Machine? Machine
    {
        get => _machine;
        set
        {
            if (_machine == value)
                return;
            foreach (var channel in _channels ?? [])
                channel.Release();
            _machine = value;
            _layers = null;
            _channels = null;
            if (IsEntered)
                Begin();
        }
    }

    /// <summary>Goes on while time stands still.</summary>
    public bool Unscaled { get; set; }

    public float Speed { get; set; } = 1;

    private LayerPlay[] Layers => _layers ??= Start();

    private Machine Used => _machine ?? Machine.Empty;

    public event Action<AnimatorState>? Entered;

    public event Action<AnimatorState>? Left;

    public static int Id(string name)
    {
        if (!s_ids.TryGetValue(name, out int id))
            s_ids[name] = id = s_ids.Count + 1;
        return id;
    }

    /// <summary>Stays set until an exit takes it.</summary>
    public void Trigger(string name) => Write(name, 1);

    public void Reset(string name) => Write(name, 0);

    public void Set(string name, bool value) => Write(name, value ? 1 : 0);

    public void Set(string name, int value) => Write(name, value);

    public void Set(string name, float value) => Write(name, value);

    public T Get<T>(string name)
    {
        _ = Layers;
        float value = Find(name) is var index and >= 0 ? _values[index] : 0;
        return value switch
        {
            _ when typeof(T) == typeof(bool) => (T)(object)(value != 0),
            _ when typeof(T) == typeof(int) => (T)(object)(int)value,
            _ => (T)(object)value,
        };
    }

    /// <summary>Goes to a state at the animators' next turn. `at` and `blend` are shares of its length; layer -1 is whichever has it.</summary>
    public void Play(string state, int layer = 0, float at = 0, float blend = 0)
    {
        foreach (var play in layer < 0 ? Layers : Layers.AsSpan(layer, 1))
            foreach (var found in play.Layer.States)
                if (found.Name == state || found.Path == state)
                {
                    play.Play(found, at, blend);
                    return;
                }
        if (_machine != null)
            Log.Error($"no state '{state}' in {_machine}" + Nearest.Hint(state, Layers.SelectMany(play => play.Layer.States).Select(it => it.Name)), this);
    }

    /// <summary>As if it had never played: parameters and states are those of the start. For things that are used again.</summary>
    public void BeginAnew()
    {
        _layers = null;
        if (IsEntered)
            Begin();
    }

    public AnimatorState State(int layer = 0) => Layers[layer].Info;

    /// <summary>The layer's number, or -1.</summary>
    public int Layer(string name) => Array.FindIndex(Layers, layer => layer.Layer.Name == name);

    public float Weight(int layer) => Layers[layer].Weight;

    public void Weigh(int layer, float weight) => Layers[layer].Weight = weight;

    /// <summary>One frame of all animators.</summary>
    internal static void Advance()
    {
        s_live.RemoveAll(static animator => animator is null);
        for (int i = 0, count = s_live.Count; i < count; i++)
        {
            var animator = s_live[i];
            try
            {
                animator?.Step();
            }
            catch (Exception error)
            {
                Log.Error(error, animator);
            }
        }
        (s_reports, s_reporting) = (s_reporting, s_reports);
        foreach (var report in s_reporting)
            if (!report.Animator.IsGone)
                report.Run();
        s_reporting.Clear();
    }

    internal static void ResetAll()
    {
        s_live.Clear();
        s_reports.Clear();
        s_reporting.Clear();
    }

    internal override void Enter()
    {
        s_live.Add(this);
        Begin();
    }

    internal override void Leave() => s_live[s_live.IndexOf(this)] = null;

    /// <summary>Throws when a clip drives or calls something that isn't there, or when the file names an unknown parameter or state.</summary>
    internal override void CheckData()
    {
        foreach (string name in _set?.Keys ?? Enumerable.Empty<string>())
            if (!Array.Exists(Used.Parameters, parameter => parameter.Name == name))
                throw new ArgumentException($"no parameter '{name}'" + Nearest.Hint(name, Used.Parameters.Select(it => it.Name)));
        _ = Layers;
        Bind();
    }

    internal float Number((float Number, int Parameter) it) => it.Parameter < 0 ? it.Number : _values[it.Parameter];

    internal Sway SwayOf(SceneObject it)
    {
        if (!_sways.TryGetValue(it, out var sway))
            _sways[it] = sway = new Sway(it);
        return sway;
    }

    /// <summary>The first exit whose conditions hold; it uses up their triggers.</summary>
    internal Exit? FindExit(LayerPlay layer)
    {
        foreach (var exit in layer.Layer.Any)
            if (layer.Layer.States[exit.To] != layer.State && Holds(exit, layer))
                return exit;
        foreach (var exit in layer.State.Exits)
            if (Holds(exit, layer))
                return exit;
        // It stays where it is told to go: the trigger has done its work and must not bring it back here later. What ends by itself is played again.
        foreach (var exit in layer.Layer.Any)
            if (layer.Layer.States[exit.To] == layer.State && !layer.State.Ends)
                Holds(exit, layer);
        return null;
    }

    internal void Say(AnimatorState state, bool entered) => s_reports.Add(new Report(this, state, entered, null));

    internal void Call(ClipState state, float before, float after)
    {
        foreach (var (at, call) in state.Calls)
        {
            bool isDue = state.Loops && state.Length > 0
                ? MathF.Floor((after - at) / state.Length) > MathF.Floor((before - at) / state.Length)
                : at > before && at <= after;
            if (isDue && _calls.TryGetValue(call, out var method))
                s_reports.Add(new Report(this, default, false, method));
        }
    }

    private LayerPlay[] Start()
    {
        _values = [.. Used.Parameters.Select(parameter => parameter.Start)];
        foreach (var (name, value) in _set ?? [])
            Store(name, value switch
            {
                "true" => 1,
                "false" => 0,
                _ => float.Parse(value, CultureInfo.InvariantCulture),
            });
        return [.. Used.Layers.Select((layer, i) => new LayerPlay(layer, i, i == 0 ? _state : null))];
    }

    private void Begin()
    {
        Bind();
        foreach (var layer in Layers)
            layer.Begin(this);
        Pose();
    }

    private void Bind()
    {
        if (_channels != null)
            return;
        _calls.Clear();
        foreach (var (_, call) in Used.Layers.SelectMany(layer => layer.States).SelectMany(state => state.Calls))
            _calls[call] = MethodCalls.Read(call, Object).ToAction();
        _channels = [.. Used.Targets.Select((target, i) => target.Bind(this, i))];
    }

    private void Step()
    {
        float seconds = (Unscaled ? Clock.RealDelta : Clock.Delta) * Speed;
        foreach (var layer in Layers)
            layer.Step(this, seconds);
        Pose();
    }

    private void Pose()
    {
        bool hasMoved = false;
        foreach (var layer in Layers)
            hasMoved |= layer.HasMoved();
        if (!hasMoved || _channels == null)
            return;
        foreach (var channel in _channels)
            channel.Apply(Layers);
    }

    private bool Holds(Exit exit, LayerPlay layer)
    {
        foreach (var condition in exit.When)
            if (condition.Parameter < 0 ? layer.Seconds < layer.State.Length : !condition.Holds(_values[condition.Parameter]))
                return false;
        foreach (var condition in exit.When)
            if (condition.Parameter >= 0 && Used.Parameters[condition.Parameter].Kind == ParameterKind.Trigger)
                _values[condition.Parameter] = 0;
        return true;
    }

    private int Find(string name)
    {
        var parameters = Used.Parameters;
        for (int i = 0; i < parameters.Length; i++)
            if (parameters[i].Name == name)
                return i;
        // An animator without a machine takes everything.
        if (_machine != null)
            Log.Error($"no parameter '{name}' in {_machine}" + Nearest.Hint(name, parameters.Select(it => it.Name)), this);
        return -1;
    }

    private void Write(string name, float value)
    {
        _ = Layers;
        Store(name, value);
    }

    private void Store(string name, float value)
    {
        if (Find(name) is var index and >= 0)
            _values[index] = value;
    }

    private readonly record struct Report(Animator Animator, AnimatorState State, bool IsEntered, Action? Call)
    {
        public void Run()
        {
            if (Call != null)
                Call();
            else if ((IsEntered ? Animator.Entered : Animator.Left) is { } listeners)
                Guard.Run(listeners, State, Animator);
        }
    }
}
