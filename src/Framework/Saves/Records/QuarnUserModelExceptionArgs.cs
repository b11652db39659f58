namespace Quarn.Storage.UserModel;

public class QuarnUserModelExceptionArgs(string methodName, string fileName, Exception exception)
{
    public string methodName { get; } = methodName;

    public string fileName { get; } = fileName;

    public Exception exception { get; } = exception;

    public string FormatMessage() =>
        $"methodName: {methodName}\n\rfileName: {fileName}\n\rexception: {exception.Message}\n\rstackTrace: {exception.StackTrace}";
}
