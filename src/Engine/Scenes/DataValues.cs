using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Turns what stands in a data file into values of the wanted type.</summary>
internal static class DataValues
{
    /// <summary>`from` is the object whose component is filled; assets have none. Records keep what the file leaves out from `current`.</summary>
    public static object? Read(Type type, DataNode node, SceneObject? from = null, object? current = null)
    {
        if (Nullable.GetUnderlyingType(type) is { } plain)
            return node.IsNone ? null : Read(plain, node, from, current);
        if (type == typeof(string))
            return node.Text ?? throw node.Error("a text is wanted here");
        if (node.IsNone && !type.IsValueType)
            return null;
        if (type.IsSubclassOf(typeof(Asset)))
            return DataAssets.Find(type, node);
        if (Member.IsEngineReference(type))
            return ObjectNames.Find(type, node, from);
        if (ElementOf(type) is { } element)
            return List(type, element, node, from);
        if (Numbers(type, node) is { } numbers)
            return numbers;
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>))
            return Dictionary(type, node, from);
        if (type == typeof(Ease) || type == typeof(Gradient))
            return Keyed(type, node);
        if (type == typeof(int) && node.Items != null)
            return node.Items.Aggregate(0, (layers, name) => layers | 1 << Layers.Index(name));
        if (type.IsEnum && node.Items != null)
            return Enum.ToObject(type, node.Items.Aggregate(0L, (flags, item) => flags | Convert.ToInt64(Single(type, item))));
        // Records that begin with a place may be no more than that.
        if (node.Items != null && type.GetConstructor([typeof(Vector3)]) is { } at)
            return at.Invoke([Read(typeof(Vector3), node)]);
        return node.Entries != null || node.IsEmpty ? Record(type, node, from, current) : Single(type, node);
    }

    /// <summary>Sets the members that the file names, by their names there.</summary>
    public static void Fill(object target, DataNode values, SceneObject? from)
    {
        var members = Members.Of(target.GetType());
        foreach (var (key, value) in values.Map("{ } with values is wanted here"))
        {
            if (!members.TryGetValue(key.Text!, out var member))
                throw Unknown(target.GetType(), key);
            Set(member, target, value, from);
        }
    }

    public static void Set(Member member, object target, DataNode value, SceneObject? from)
    {
        object? read = Read(member.Type, value, from, IsRecord(member.Type) ? member.Get(target) : null);
        try
        {
            member.Set(target, read);
        }
        catch (TargetInvocationException error)
        {
            throw value.Error(error.InnerException!.Message, error.InnerException);
        }
    }

    public static DataException Unknown(Type type, DataNode key)
    {
        var names = Members.Of(type).Keys.Concat(type.GetEvents().Select(it => Members.FileName(it.Name))).ToArray();
        string hint = Nearest.Hint(key.Text!, names);
        return key.Error($"{type.Name} has no '{key.Text}'" + (hint != "" ? hint : names.Length == 0 ? "" : $"; it has {string.Join(", ", names)}"));
    }

    /// <summary>Plain data whose members are set one by one.</summary>
    public static bool IsRecord(Type type) => !type.IsPrimitive && !type.IsEnum && !type.IsAbstract && type != typeof(string) && type != typeof(Color)
        && type != typeof(Ease) && type != typeof(Gradient) && type.Namespace != typeof(Vector3).Namespace
        && !type.IsSubclassOf(typeof(EngineObject)) && ElementOf(type) == null;

    private static Type? ElementOf(Type type)
    {
        if (type.IsArray)
            return type.GetElementType();
        return type.IsGenericType && typeof(IEnumerable).IsAssignableFrom(type) && type.GetGenericArguments() is [var element] ? element : null;
    }

    private static object List(Type type, Type element, DataNode node, SceneObject? from)
    {
        var made = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(element))!;
        bool areObjects = Member.IsEngineReference(element) && !element.IsSubclassOf(typeof(Asset));
        if (areObjects && node.Text?.Contains('*') == true)
            AddObjects(node);
        else
            foreach (var item in node.Items ?? throw node.Error("a list is wanted here: [ ... ]"))
                if (areObjects && !item.IsNone)
                    AddObjects(item);
                else
                    made.Add(Read(element, item, from));
        if (type.IsArray)
        {
            var array = Array.CreateInstance(element, made.Count);
            made.CopyTo(array, 0);
            return array;
        }
        return type.IsInstanceOfType(made) ? made : Activator.CreateInstance(type, made)!;

        void AddObjects(DataNode name)
        {
            foreach (object it in ObjectNames.FindAll(element, name, from))
                made.Add(it);
        }
    }

    private static IDictionary Dictionary(Type type, DataNode node, SceneObject? from)
    {
        var made = (IDictionary)Activator.CreateInstance(type)!;
        var (keys, values) = (type.GetGenericArguments()[0], type.GetGenericArguments()[1]);
        foreach (var (key, value) in node.Map("{ } with names and values is wanted here"))
            made.Add(Read(keys, key)!, Read(values, value, from));
        return made;
    }

    private static object? Numbers(Type type, DataNode node)
    {
        if (type == typeof(Vector2))
            return Vector(node, 2, 2).AsVector2();
        if (type == typeof(Vector3))
            return Vector(node, 2, 3).AsVector3();
        if (type == typeof(Vector4))
            return Vector(node, 4, 4);
        if (type == typeof(Quaternion))
            return Calc.FromAngles((Vector3)Read(typeof(Vector3), node)!);
        if (type != typeof(Rect) || node.Items == null)
            return null;
        var rect = Vector(node, 4, 4);
        return new Rect(rect.X, rect.Y, rect.Z, rect.W);
    }

    /// <summary>What the list leaves out is `rest`.</summary>
    public static Vector4 Vector(DataNode node, int least, int most, float rest = 0)
    {
        if (node.Items is not { } items || items.Count < least || items.Count > most)
            throw node.Error($"{(least == most ? least : $"{least} or {most}")} numbers are wanted here: [{string.Join(", ", "x y z w".Split(' ')[..least])}]");
        var vector = new Vector4(rest);
        for (int i = 0; i < items.Count; i++)
            vector[i] = Number(items[i]);
        return vector;
    }

    public static float Number(DataNode node) =>
        float.TryParse(node.Text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : throw node.Error($"'{node}' is no number");

    public static Ease Ease(DataNode node)
    {
        if (node.Entries != null)
            return new Ease([.. node.Entries.Select(key => (Number(key.Key), Number(key.Value)))]);
        return Engine.Ease.Named.GetValueOrDefault(node.Text ?? "")
            ?? throw node.Error($"no ease '{node}'; there are {string.Join(", ", Engine.Ease.Named.Keys)}");
    }

    private static object Keyed(Type type, DataNode node) => type == typeof(Ease)
        ? Ease(node)
        : new Gradient([.. node.Map("{ } with places from 0 to 1 and their colours is wanted here").Select(key => (Number(key.Key), (Color)Single(typeof(Color), key.Value)))]);

    private static object Record(Type type, DataNode node, SceneObject? from, object? current)
    {
        if (type.IsAbstract || type.IsPrimitive || type.IsEnum)
            throw node.Error(node.IsEmpty ? $"a {Name(type)} is wanted here" : $"'{node}' is no {Name(type)}");
        // A new one in any case: the present one may be a shared default.
        object record = type.GetConstructor(Type.EmptyTypes) != null || type.IsValueType ? Activator.CreateInstance(type)! : RuntimeHelpers.GetUninitializedObject(type);
        if (current != null && current.GetType() == type)
            foreach (var member in Members.Of(type).Values)
                member.Set(record, member.Get(current));
        Fill(record, node, from);
        return record;
    }

    private static object Single(Type type, DataNode node)
    {
        string text = node.Text ?? throw node.Error($"a {Name(type)} is wanted here");
        try
        {
            if (type == typeof(Color))
                return Color.Parse(text);
            if (type.IsEnum)
                return Enum.TryParse(type, text, ignoreCase: true, out object? value)
                    ? value
                    : throw node.Error($"'{text}' is none of {string.Join(", ", Enum.GetNames(type))}");
            if (type == typeof(int) && Layers.Find(text) is { } layer)
                return layer;
            if (type == typeof(object))
                return text;
            if (typeof(IConvertible).IsAssignableFrom(type))
                return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
            // Types that are one text, like a term.
            if (type.GetConstructor([typeof(string)]) is { } make)
                return make.Invoke([text]);
            if (type.GetMethod("Parse", [typeof(string)]) is { IsStatic: true } parse)
                return parse.Invoke(null, [text])!;
        }
        catch (Exception error) when (error is FormatException or InvalidCastException or OverflowException or TargetInvocationException)
        {
            string reason = type == typeof(Color) ? error.Message : $"'{text}' is no {Name(type)}";
            throw node.Error(reason, error);
        }
        throw node.Error($"'{text}' is no {Name(type)}; write {{ }} with {string.Join(", ", Members.Of(type).Keys)}");
    }

    private static string Name(Type type) => Type.GetTypeCode(type) switch
    {
        TypeCode.Boolean => "true or false",
        TypeCode.Single or TypeCode.Double => "number",
        TypeCode.Int32 or TypeCode.Int64 when !type.IsEnum => "whole number",
        _ => type.Name,
    };
}
