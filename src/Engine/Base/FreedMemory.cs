using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What the drawing libraries take from the system, pictures above all.</summary>
internal static partial class FreedMemory
{
    private const int MapThreshold = -3;
    private const int Bytes = 256 * 1024;

    /// <summary>
    /// Linux keeps freed blocks for later, and after some scenes their gaps are as large as all that is in use. Large ones go back at once now.
    /// </summary>
    public static void GiveBack()
    {
        try
        {
            if (OperatingSystem.IsLinux())
                _ = SetOption(MapThreshold, Bytes);
        }
        catch (EntryPointNotFoundException)
        {
            // Other C libraries do it anyway.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
