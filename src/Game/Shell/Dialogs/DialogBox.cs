using Quarn.Core.Asyncs;

namespace Utils.UI.Dialogs;

/// <summary>Asks something with yes and no, or tells something. The answer is None when the scene has changed meanwhile.</summary>
public sealed class DialogBox : Component
{
    [FromScene] private DialogBoxImpl rootYesNo;
    [FromScene] private DialogBoxImpl rootNoYes;
    [FromScene] private DialogBoxImpl rootOk;
    [FromScene] private DialogBoxImpl rootParents;

    public Promise<DialogBoxResult> ShowYesNo(string text) => Ask(rootYesNo, text);

    public Promise<DialogBoxResult> ShowNoYes(string text) => Ask(rootNoYes, text);

    /// <summary>A child hears that it is for grown-ups.</summary>
    public Promise<DialogBoxResult> AskParents(string text) => Ask(rootParents, text);

    public async Promise ShowOk(string text) => await rootOk.ShowDialog(text);

    private static async Promise<DialogBoxResult> Ask(DialogBoxImpl root, string text)
    {
        var button = await root.ShowDialog(text);
        return button == null ? DialogBoxResult.None : button.result;
    }
}
