namespace RodIroze.Games.DrawSymbol;

/// <summary>Kept until the program ends.</summary>
public static class OutlineLetterLocalData
{
    /// <summary>The number of the jelly that the child has chosen last.</summary>
    public static int SavedMaterial { get; set; }
}
