using System.Reflection;

namespace Engine;

/// <summary>A component's method with its arguments, as data files name it: `Washcloth/PlayFoam(3)`.</summary>
internal sealed record MethodCall(Component Target, MethodInfo Method, object?[] Arguments)
{
    /// <summary>Errors of the method go to the log.</summary>
    public Action ToAction()
    {
        if (Arguments.Length == 0 && Method.ReturnType == typeof(void))
        {
            var direct = Method.CreateDelegate<Action>(Target);
            return () => Guard.Run(direct, Target);
        }
        var invoker = MethodInvoker.Create(Method);
        return () => Guard.Run(() => invoker.Invoke(Target, Arguments.AsSpan()), Target);
    }
}
