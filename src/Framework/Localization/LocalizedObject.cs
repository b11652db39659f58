namespace Quarn.Localization;

/// <summary>A picture, sound or other asset that every language has its own of.</summary>
public class LocalizedObject
{
    [FromScene] public string mTerm = "";

    /// <summary>None when the language has no such asset.</summary>
    public T? GetLocalizedInstance<T>() where T : EngineObject => Terms.Asset<T>(mTerm);
}
