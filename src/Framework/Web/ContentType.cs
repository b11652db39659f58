namespace Quarn.Core.Web;

public enum ContentType
{
    None,
    ApplicationJson,
    TextCsv,
    ImagePng,
    ImageJpeg,
}
