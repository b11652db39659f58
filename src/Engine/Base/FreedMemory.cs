using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What the drawing libraries take from the system, pictures above all.</summary>
internal static partial class FreedMemory
{
    private const int MapThreshold = -3, TrimThreshold = -1, MostPools = -8;
    private const int Large = 256 * 1024, Kept = 32 * 1024 * 1024;

    /// <summary>
    /// Linux keeps freed blocks for later, in a pool for each thread, and after some scenes their gaps are as large as all that is in use.
    /// Large ones go back at once now, and there are few pools.
    /// What small ones leave at the end stays: drawing takes it again in the next frame, and the system is slow to give and to take.
    /// </summary>
    public static void GiveBack()
    {
        try
        {
            if (!OperatingSystem.IsLinux())
                return;
            _ = SetOption(MapThreshold, Large);
            _ = SetOption(TrimThreshold, Kept);
            _ = SetOption(MostPools, 2);
        }
        catch (EntryPointNotFoundException)
        {
            // Other C libraries do it anyway.
        }
    }

    /// <summary>After much work, like a change of scenes: whatever is free, which takes some milliseconds. Any thread may do it.</summary>
    public static void GiveAllBack()
    {
        // Left alone, the runtime would find the last scenes much later: it doesn't count their textures.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        try
        {
            if (OperatingSystem.IsLinux())
                _ = Trim(0);
        }
        catch (EntryPointNotFoundException)
        {
            // As above.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nint kept);
}
