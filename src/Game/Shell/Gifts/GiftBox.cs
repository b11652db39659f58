namespace GamesStartScene;

/// <summary>The box of new rewards beside the doll house.</summary>
public sealed class GiftBox : Component
{
    [FromScene] private SortGroup _sortingGroup;

    public void SetSortOrder(int order) => _sortingGroup.Order = order;
}
