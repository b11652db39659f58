using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;

namespace Engine;

/// <summary>Reads and writes a member without boxing, private ones too: clips do it in every frame.</summary>
internal static class Access<T>
{
    private static readonly ConcurrentDictionary<MemberInfo, Func<object, T>> s_getters = new();
    private static readonly ConcurrentDictionary<MemberInfo, Action<object, T>> s_setters = new();

    public static Func<object, T> Getter(MemberInfo member) => s_getters.GetOrAdd(member, static member =>
    {
        var method = new DynamicMethod("Get" + member.Name, typeof(T), [typeof(object)], member.DeclaringType!, skipVisibility: true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Castclass, member.DeclaringType!);
        if (member is FieldInfo field)
            code.Emit(OpCodes.Ldfld, field);
        else
            code.Emit(OpCodes.Callvirt, ((PropertyInfo)member).GetMethod!);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Func<object, T>>();
    });

    public static Action<object, T> Setter(MemberInfo member) => s_setters.GetOrAdd(member, static member =>
    {
        var method = new DynamicMethod("Set" + member.Name, null, [typeof(object), typeof(T)], member.DeclaringType!, skipVisibility: true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Castclass, member.DeclaringType!);
        code.Emit(OpCodes.Ldarg_1);
        if (member is FieldInfo field)
            code.Emit(OpCodes.Stfld, field);
        else
            code.Emit(OpCodes.Callvirt, ((PropertyInfo)member).SetMethod!);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Action<object, T>>();
    });
}
