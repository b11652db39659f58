namespace StartScene;

public enum FeedbackStatus
{
    None,
    Ok,
    Cancel,
}
