using System.Diagnostics.CodeAnalysis;

namespace Engine;

public static class Life
{
    /// <summary>Whether something is there and not destroyed: for references of an interface or generic type, where == sees only the reference.</summary>
    public static bool Exists([NotNullWhen(true)] this object? it) => it is EngineObject engineObject ? !engineObject.IsGone : it != null;
}
