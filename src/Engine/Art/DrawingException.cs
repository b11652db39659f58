using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>A mistake in a drawing; the message begins with its place.</summary>
internal sealed class DrawingException(string place, string message, Exception? inner = null) : FormatException($"{place}: {message}", inner)
{
    public static DrawingException At(XElement element, Exception error)
    {
        var line = (IXmlLineInfo)element;
        return new DrawingException($"{Path.GetFileName(element.BaseUri)}:{line.LineNumber}:{line.LinePosition}", error.Message, error);
    }
}
