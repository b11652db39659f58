using System.Reflection;

namespace Engine;

/// <summary>What a track drives: `grow`, `Field/active`, `Field/Text/color`. Paths begin at the animator's object.</summary>
internal abstract class TrackTarget
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Reads a track: a value for the whole state, or `{ 0: 0, 0.3: 1, ease: linear }`.</summary>
    public abstract Track Read(DataNode node, Ease ease);

    /// <summary>The same for one animator.</summary>
    public abstract Channel Bind(Animator animator, int index);

    public static TrackTarget Find(DataNode key)
    {
        string path = key.Text!;
        int cut = path.LastIndexOf('/');
        string name = path[(cut + 1)..], above = cut < 0 ? "" : path[..cut];
        switch (name)
        {
            // These come on top of the object's own place.
            case "shift":
                return new TrackTarget<Vector3>(key, above, null, Vector3.Zero, static sway => ((Sway)sway).Shift, static (sway, value) => ((Sway)sway).Shift = value);
            case "tilt":
                return new TrackTarget<Vector3>(key, above, null, Vector3.Zero, static sway => ((Sway)sway).Tilt, static (sway, value) => ((Sway)sway).Tilt = value, Angles);
            case "grow":
                return new TrackTarget<Vector3>(key, above, null, Vector3.One, static sway => ((Sway)sway).Grow, static (sway, value) => ((Sway)sway).Grow = value, Scale);
            case "at":
                return new TrackTarget<Vector3>(key, above, null, null, static it => ((SceneObject)it).LocalPosition, static (it, value) => ((SceneObject)it).LocalPosition = value);
            case "turn":
                return new TrackTarget<Vector3>(key, above, null, null, static it => ((SceneObject)it).LocalAngles, static (it, value) => ((SceneObject)it).LocalAngles = value, Angles);
            case "scale":
                return new TrackTarget<Vector3>(key, above, null, null, static it => ((SceneObject)it).LocalScale, static (it, value) => ((SceneObject)it).LocalScale = value, Scale);
            case "active":
                return new TrackTarget<bool>(key, above, null, null, static it => ((SceneObject)it).Active, static (it, value) => ((SceneObject)it).Active = value);
            case "opacity":
                return new TrackTarget<float>(key, above, null, null, static it => ((SceneObject)it).Opacity, static (it, value) => ((SceneObject)it).Opacity = value);
        }
        int last = above.LastIndexOf('/');
        var type = above == "" ? throw key.Error($"a track is shift, tilt, grow, at, turn, scale, active, opacity or Component/field, not '{name}'")
            : DataTypes.Component(above[(last + 1)..], key);
        var member = Members.Of(type).GetValueOrDefault(name)?.Info ?? Hidden(type, name) ?? throw DataValues.Unknown(type, key);
        var value = member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;
        return (TrackTarget)Activator.CreateInstance(typeof(TrackTarget<>).MakeGenericType(value), key, last < 0 ? "" : above[..last], type, member)!;
    }

    private static Vector3 Angles(DataNode node) => node.Items == null ? new Vector3(0, 0, DataValues.Number(node)) : Three(node, 0);

    private static Vector3 Scale(DataNode node) => node.Items == null ? new Vector3(DataValues.Number(node)) : Three(node, 1);

    private static Vector3 Three(DataNode node, float rest) => DataValues.Vector(node, 2, 3, rest) is var it ? new Vector3(it.X, it.Y, it.Z) : default;

    // Clips may drive fields that no scene file sets.
    private static FieldInfo? Hidden(Type type, string name)
    {
        for (var it = type; it != null; it = it.BaseType)
            if (it.GetFields(Own).FirstOrDefault(field => !field.Name.StartsWith('<') && Members.FileName(field.Name) == name) is { } found)
                return found;
        return null;
    }
}
