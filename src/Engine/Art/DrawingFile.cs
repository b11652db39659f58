using System.Xml;
using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

/// <summary>One SVG file of ours: the whole drawing and its groups by id.</summary>
internal sealed class DrawingFile
{
    private readonly Sketcher _sketcher;
    private readonly SKRect _view;

    public DrawingFile(XElement drawing)
    {
        float[] view = Outline.Numbers(drawing.Attribute("viewBox")?.Value ?? "0 0 1920 1080");
        if (view.Length != 4)
            throw DrawingException.At(drawing, new FormatException("viewBox has four numbers: left top width height"));
        _view = SKRect.Create(view[0], view[1], view[2], view[3]);
        // Single pictures are drawn on the package's grid.
        _sketcher = view[2] == PictureBook.Side
            ? new Sketcher(drawing, SKMatrix.CreateScale(Pictures.PictureSide / PictureBook.Side, Pictures.PictureSide / PictureBook.Side))
            : new Sketcher(drawing, SKMatrix.Identity, _view);
    }

    public static DrawingFile Read(string file)
    {
        try
        {
            return new DrawingFile(XElement.Load(file, LoadOptions.SetLineInfo | LoadOptions.SetBaseUri));
        }
        catch (XmlException error)
        {
            throw new DrawingException($"{Path.GetFileName(file)}:{error.LineNumber}:{error.LinePosition}", error.Message, error);
        }
    }

    /// <summary>Its groups in the order of the file; "" is what stands outside of them.</summary>
    public IEnumerable<string> Names => _sketcher.Names;

    public Sketch? Find(string group) => _sketcher.Sketches.TryGetValue(group, out var sketch) ? WithView(sketch) : null;

    /// <summary>The same thing in another main colour, with a white edge or a shadow.</summary>
    public Sketch Vary(string group, Variant variant)
    {
        // The sketcher keeps its place in the drawing in fields.
        lock (_sketcher)
            return _sketcher.Vary(group, variant.Color, variant.Edge * Pictures.Edge, variant.Shadow);
    }

    // What reaches from side to side is scenery, unless it stands wholly above or below.
    private Sketch WithView(Sketch sketch) => sketch.Body.Left <= _view.Left + 1 && sketch.Body.Right >= _view.Right - 1
        && sketch.Body.Bottom > _view.Top && sketch.Body.Top < _view.Bottom
        ? sketch with { View = _view with { Top = _view.Top - sketch.Above } }
        : sketch;
}
