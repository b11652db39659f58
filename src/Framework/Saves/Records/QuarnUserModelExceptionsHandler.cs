namespace Quarn.Storage.UserModel;

/// <summary>Tells whoever wants to know of records that couldn't be loaded or saved.</summary>
public static class QuarnUserModelExceptionsHandler
{
    public static event Action<QuarnUserModelExceptionArgs>? exception;

    public static void ReportException(QuarnUserModelExceptionArgs e) => exception?.Invoke(e);
}
