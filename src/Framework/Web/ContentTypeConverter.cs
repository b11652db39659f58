namespace Quarn.Core.Web;

public static class ContentTypeConverter
{
    public static string ContentTypeToString(ContentType contentType) => contentType switch
    {
        ContentType.TextCsv => "text/csv",
        ContentType.ApplicationJson => "application/json",
        _ => "",
    };
}
