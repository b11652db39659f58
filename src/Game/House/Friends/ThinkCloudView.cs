using Utils.Motions.Core.DragDrop.Components;
using Utils.Motions.Core.DragDrop.Snapping;

namespace Zuraverov.Common.Characters.ThinkCloud;

/// <summary>What a thing makes friends think of.</summary>
public sealed class ThinkCloudContent : Asset
{
    [FromScene] public Sprite sprite;
}

/// <summary>On a thing: whoever holds it thinks of something.</summary>
public sealed class DragDropComponentThinkCloudContent : DragDropComponent
{
    [FromScene] public ThinkCloudContent content;
}

/// <summary>A cloud over a friend's head.</summary>
public sealed class ThinkCloudView : Component
{
    [FromScene] public Animator animator;
    [FromScene] public string visibleParameter = "Visible";
    [FromScene] public Picture contentSprite;

    public void Show(ThinkCloudContent content)
    {
        contentSprite.Sprite = content.sprite;
        animator.Set(visibleParameter, true);
    }

    public void Hide() => animator.Set(visibleParameter, false);
}

/// <summary>Lets a friend think of the first thing in its hands that has something to say.</summary>
public sealed class ThinkCloudSnappingGridController : Component
{
    [FromScene] public ThinkCloudView view;
    [FromScene] public DragSnappingGrid grid;
    private ThinkCloudContent? _shown;

    protected override void OnStarted()
    {
        grid.onSnappingApply += (_, _) => Think();
        grid.onSnappingRemove += (_, _) => Think();
        Think();
    }

    private void Think()
    {
        ThinkCloudContent? content = null;
        foreach (var binding in grid.snappingList)
            content ??= binding.entry.FindDragDropComponent<DragDropComponentThinkCloudContent>()?.content;
        // The hands report in every step.
        if (content == _shown)
            return;
        _shown = content;
        if (content != null)
            view.Show(content);
        else
            view.Hide();
    }
}
