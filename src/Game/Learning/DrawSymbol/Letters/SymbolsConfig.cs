using Quarn.Game.LearnWrite;

namespace RodIroze.Games.DrawSymbol;

/// <summary>All letters and digits that can be written, and the pictures that begin with them.</summary>
public sealed class SymbolsConfig : Asset
{
    [FromScene] private List<SpriteWithName> _spritesWithNames = [];
    /// <summary>The first belongs to 1, the tenth to 0.</summary>
    [FromScene] private List<SpriteWithName> _spritesWithNamesDigits = [];
    [FromScene] private List<Sprite> _backs = [];
    [FromScene] private List<WriteTargetName> _symbolTemplates = [];

    public IReadOnlyList<Sprite> Backs => _backs;

    public SceneObject? GetSymbolGO(string name) => _symbolTemplates.Find(template => template.Name == name)?.Object;

    public SpriteWithName FindSetForDigit(int number) => _spritesWithNamesDigits[(number + 9) % 10];

    public List<SpriteWithName> FindSetsForLetter(string letter) => _spritesWithNames.FindAll(it => it.Name.Contains(letter.ToUpperInvariant()));
}
