namespace Utils.UI;

/// <summary>Questions and notes that several games show.</summary>
public sealed class Messages : Asset
{
    [FromScene] public Term exitGame;
    [FromScene] public Term loseGame;
    [FromScene] public Term rewardHint;
    [FromScene] public Term feedbackError;
    [FromScene] public Term feedbackOk;
    [FromScene] public Term notificationsQuestion;
}
