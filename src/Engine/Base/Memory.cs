using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics.X86;

namespace Engine;

/// <summary>For walks over thousands of objects that lie scattered in memory: waiting for them takes longer than the work.</summary>
internal static unsafe class Memory
{
    /// <summary>So many steps before its turn a component is asked for, and half as many before its turn its object, which is found through it.</summary>
    public const int Ahead = 8;

    private const int Lines = 4, LineBytes = 64;

    /// <summary>Asks for something that is needed soon.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static void Fetch(object? it)
    {
        if (!Sse.IsSupported)
            return;
        // Only a hint: it does no harm when there is nothing or when it moves meanwhile.
        nint address = Unsafe.As<object?, nint>(ref it);
        for (int line = 0; line < Lines; line++)
            Sse.Prefetch0((void*)(address + line * LineBytes));
    }
}
