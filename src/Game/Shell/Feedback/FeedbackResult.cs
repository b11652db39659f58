namespace StartScene;

/// <summary>What the form held when it closed, also when it was cancelled.</summary>
public sealed class FeedbackResult(FeedbackStatus status, string email, string message, string version, string id)
{
    public readonly FeedbackStatus status = status;
    public readonly FeedbackMassage message = new(email, message, version, id);
}
