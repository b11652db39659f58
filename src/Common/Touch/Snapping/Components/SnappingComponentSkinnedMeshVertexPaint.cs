using Quarn.Core;
using QuarnFx.VertexPaint;
using Utils.Core;
using Velko.Asyncs;

namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>What is moved over the place paints it, as a sponge does with foam.</summary>
public class SnappingComponentSkinnedMeshVertexPaint : SnappingReaction
{
    private QuarnBrush _brush;
    private AsyncChain? _asyncChain;

    [FromScene] public QuarnSkinnedMeshVertexPaint skinnedMeshVertexPaint;
    [FromScene] public RangeFloat radius;
    [FromScene] public Color color;
    [FromScene] public bool mul;

    /// <summary>Starts anew with each stroke.</summary>
    [FromScene] public ApplyAsyncAction? paintAsyncAction;

    public override void Init()
    {
        _brush = new QuarnBrush { radiusMin = radius.min, radiusMax = radius.max, color = color, blender = mul ? QuarnBlender.mul : QuarnBlender.alpha };
        _snapping.onSnappingMove += (_, e) => Paint(e.projectionEventArgs.ray);
    }

    private void Paint(Ray ray)
    {
        using (var edit = skinnedMeshVertexPaint.Edit())
            edit.vertexPaint.Draw(ray, _brush);
        _asyncChain?.Terminate();
        _asyncChain = paintAsyncAction != null ? paintAsyncAction.ApplyAsync() : null;
    }
}
