namespace Submenus;

/// <summary>A menu of letters or digits.</summary>
public interface ISelectSymbolButtons
{
    IReadOnlyList<LetterButton> GetLetterButtons();
}
