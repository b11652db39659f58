namespace Quarn.Controls.Layout;

// What a finger meets.
public sealed partial class LayoutSystem
{
    private readonly List<LayoutInteractiveRectNode> _layoutInteractiveNodes = [];
    private readonly LayoutInteractiveRectNodeComparer _interactiveRectNodeComparer = new();
    [FromScene] private float _interactionExcess = 50;
    [FromScene] private ScaleTweenAnimatorArgs _scaleTweenAnimatorArgs = new();
    [FromScene] private SoundGroup? _audioMixerGroup;
    [FromScene] private LayoutAudioArgs _layoutAudioArgs = new();
    private LayoutAudio? _layoutAudio;

    /// <summary>Reference pixels beside a target in which it still takes touches.</summary>
    public float InteractionExcess => _interactionExcess;

    /// <summary>The player of clicks that all targets share.</summary>
    public LayoutAudio GetLayoutAudio()
    {
        if (_layoutAudio != null)
            return _layoutAudio;
        var speaker = Object.Get<Speaker>() ?? Object.Add<Speaker>();
        speaker.Group = _audioMixerGroup;
        return _layoutAudio = new LayoutAudio(speaker, _layoutAudioArgs);
    }

    /// <summary>The topmost target at a point; of equal ones the first in the tree.</summary>
    public LayoutInteractiveRectNode? GetInteractiveNode(Vector3 worldPosition, Predicate<LayoutInteractiveRectNode> filter)
    {
        LayoutInteractiveRectNode? best = null;
        foreach (var node in _layoutInteractiveNodes)
            if (IsHit(node, worldPosition) && filter(node) && (best == null || _interactiveRectNodeComparer.Compare(node, best) < 0))
                best = node;
        return best;
    }

    /// <summary>Adds all targets at a point to the list and sorts it, topmost first.</summary>
    public void GetInteractiveNodes(Vector3 worldPosition, Predicate<LayoutInteractiveRectNode> filter, List<LayoutInteractiveRectNode> list)
    {
        foreach (var node in _layoutInteractiveNodes)
            if (IsHit(node, worldPosition) && filter(node))
                list.Add(node);
        list.Sort(_interactiveRectNodeComparer);
    }

    private bool IsHit(LayoutInteractiveRectNode node, Vector3 worldPosition) =>
        node.IsInteractive() && node.IncludeWorldPoint(worldPosition, _scale, _interactionExcess);

    private void AddInteractiveNode(SceneObject it, ILayoutRect rect, LayoutRectEvents events)
    {
        _layoutInteractiveNodes.Add(new LayoutInteractiveRectNode(it, rect, events));
        // Taps and drags have one each, in any order.
        foreach (var each in it.GetAll<LayoutRectEvents>())
        {
            each.SetScaleTweenAnimatorArgs(_scaleTweenAnimatorArgs);
            each.SetLayoutAudio(GetLayoutAudio());
        }
    }
}
