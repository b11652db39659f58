using Utils.Motions.Core.DragDrop.Snapping;

namespace MiniGames.Games.Gingerbread;

/// <summary>Lights up the cell under the sweet in the hand.</summary>
public sealed class GridHighlighter : Component
{
    private const float Near = 0.015f, Far = 0.016f;

    private List<GridCell> _cells = [];
    private List<DragSnappingBase> _snapping = [];

    public void Highlight(Vector3 position, bool meshesEnabled)
    {
        foreach (var cell in _cells)
            cell.SetMeshBlend(position, Near, Far, meshesEnabled);
    }

    protected override void OnCreated()
    {
        _cells = Object.FindAll<GridCell>();
        _snapping = Object.FindAll<DragSnappingBase>();
        foreach (var place in _snapping)
        {
            place.onSnappingEnter += (_, _) => Highlight(place.Object.Position, true);
            place.onSnappingLeave += (_, _) => Highlight(place.Object.Position, false);
            place.onSnappingFinish += (_, _) => Highlight(place.Object.Position, false);
        }
    }
}
