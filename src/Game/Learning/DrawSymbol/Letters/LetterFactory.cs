namespace RodIroze.Games.DrawSymbol;

public sealed class LetterFactory : Component
{
    [FromScene] private string _instanceName = "";
    [FromScene] private SceneObject _childRoot;
    [Inject] private SymbolsConfig _symbolsConfig;

    /// <param name="fill">The letter is whole, as if it was written already.</param>
    public LetterController Instantiate(string templateName, LetterBuilderArgs args, bool fill)
    {
        var template = _symbolsConfig.GetSymbolGO(templateName) ?? throw new InvalidOperationException($"Nobody can write '{templateName}'");
        var letter = SceneObject.Copy(template, _childRoot);
        if (_instanceName != "")
            letter.Name = _instanceName;
        letter.Get<LetterBuilder>()!.Build(args, fill);
        return letter.Get<LetterController>()!;
    }
}
