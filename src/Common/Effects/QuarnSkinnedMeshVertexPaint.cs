using QuarnFx.MeshFx;

namespace QuarnFx.VertexPaint;

/// <summary>Lets a model be painted, each time as `using (var edit = paint.Edit()) edit.vertexPaint.Draw(…);`</summary>
[Needs(typeof(Model))]
public class QuarnSkinnedMeshVertexPaint : Component
{
    private QuarnSkinnedMeshVertexPaintEditor? _editor;

    public void InitEditor() => _editor ??= new QuarnSkinnedMeshVertexPaintEditor(Object.Get<Model>()!);

    public QuarnSkinnedMeshVertexPaintEditor Edit()
    {
        InitEditor();
        _editor!.BeginEdit();
        return _editor;
    }

    protected override void OnCreated() => InitEditor();
}

/// <summary>One pass of painting: the end writes the colours into the model's own mesh.</summary>
public sealed class QuarnSkinnedMeshVertexPaintEditor : IDisposable
{
    private readonly QuarnMeshReader _reader;
    private readonly QuarnMeshWriter _writer;

    public QuarnSkinnedMeshVertexPaintEditor(Model model)
    {
        var (positions, colors) = (new QuarnMeshChannelPosition(), new QuarnMeshChannelColor());
        var mesh = model.OwnMesh;
        _reader = new QuarnMeshReader(mesh, [positions, colors]);
        _writer = new QuarnMeshWriter(mesh, [colors]);
        vertexPaint = new VertexPaintEditor(model.Object, positions, colors);
    }

    public VertexPaintEditor vertexPaint { get; }

    public void BeginEdit() => _reader.Read();

    public void Dispose() => _writer.Write();
}
