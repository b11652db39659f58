using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A shader with its values.</summary>
public class Material : Asset
{
    /// <summary>Of all that name no material.</summary>
    public static readonly Material Plain = new("plain");

    private readonly Dictionary<string, Value> _values = [];

    public Material(string shader) => Shader = shader;

    /// <summary>`plain`, `tinted` or the name of a .glsl file.</summary>
    public string Shader { get; set; }

    internal Dictionary<string, Value> Values => _values;

    public Material Copy()
    {
        var copy = new Material(Shader);
        foreach (var (name, value) in _values)
            copy._values[name] = value;
        return copy;
    }

    public bool Has(string name) => _values.ContainsKey(name);

    /// <summary>What was never set is zero, none or white.</summary>
    public T Get<T>(string name)
    {
        var value = _values.GetValueOrDefault(name);
        object? result = typeof(T) switch
        {
            var type when type == typeof(float) => value.Numbers.M11,
            var type when type == typeof(int) => (int)value.Numbers.M11,
            var type when type == typeof(Vector4) => value.First,
            var type when type == typeof(Color) => Has(name) ? new Color(value.First.X, value.First.Y, value.First.Z, value.First.W) : Color.White,
            var type when type == typeof(Matrix4x4) => value.Numbers,
            var type when type == typeof(Texture) => value.Texture,
            var type => throw new ArgumentException($"A material has no values of type {type.Name}"),
        };
        return (T)result!;
    }

    public void Set(string name, float value) => Entry(name) = new Value(1, new Matrix4x4 { M11 = value }, null);

    public void Set(string name, Vector4 value) => Entry(name) = new Value(4, new Matrix4x4 { M11 = value.X, M12 = value.Y, M13 = value.Z, M14 = value.W }, null);

    public void Set(string name, Color value) => Set(name, new Vector4(value.R, value.G, value.B, value.A));

    public void Set(string name, Matrix4x4 value) => Entry(name) = new Value(16, value, null);

    public void Set(string name, Texture? value) => Entry(name) = new Value(0, default, value);

    /// <summary>Grows with every change.</summary>
    internal int Version { get; private set; }

    private ref Value Entry(string name)
    {
        Version++;
        return ref CollectionsMarshal.GetValueRefOrAddDefault(_values, name, out _);
    }

    /// <param name="Count">How many of the numbers count; 0 for a texture.</param>
    internal readonly record struct Value(int Count, Matrix4x4 Numbers, Texture? Texture)
    {
        public Vector4 First => new(Numbers.M11, Numbers.M12, Numbers.M13, Numbers.M14);
    }
}
