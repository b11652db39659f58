namespace Quarn.Game.Coloring.Core;

/// <summary>How the pixels of a palette image stand in its file.</summary>
public enum RLEFormat
{
    None,
    /// <summary>Two bytes for each run, 256 colours.</summary>
    RLE256,
    /// <summary>4 colours in runs of up to 64.</summary>
    RLE64,
    /// <summary>5 colours, of which the first has long runs.</summary>
    RLEAdaptive2Bpp,
    /// <summary>17 colours, of which the first has long runs and the others have very short ones.</summary>
    RLEAdaptive4Bpp,
}
