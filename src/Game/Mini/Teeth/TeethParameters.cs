namespace MiniGames.Games.Teeth;

/// <summary>Under these names the steps tell each other what the child has chosen.</summary>
public static class TeethParameters
{
    public const string chosenPasteColor = "chosenPasteColor";
    public const string chosenPaste = "chosenPaste";
    public const string chosenBrush = "chosenBrush";
}

public enum PasteColor { None, Blue, Orange, Violet }

/// <summary>How far the child has come.</summary>
public enum TeethGameState { None, CupDrop, PasteDrop, PastePainted, TutorialFinish, ReachBoss, WinBoss, TeethPainted }
