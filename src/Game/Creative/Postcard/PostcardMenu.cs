using MetaGame.Tutorials;
using Metagame.Tutorials.Events;
using Quarn.Controls.Layout;
using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.Postcard;

/// <summary>Four pages of pictures and one of effects, to be dragged onto the card.</summary>
public sealed class PostcardMenu : CreativeGamesMenu
{
    [FromScene] private int _elementsToStartHint = 5;
    [FromScene] private TutorialController _hands;
    [Inject] private PostcardConfig _config;
    [Inject] private Postcard _postcard;
    [Inject] private PostcardItemsDraggingSpace _itemsDraggingSpace;
    private List<PostcardItemSet> _selectedItems = [];

    public event Action? PostcardComplete;

    protected override void OnStarted()
    {
        base.OnStarted();
        foreach (var item in Items)
        {
            item.OnBeginDrag += BeginDrag;
            item.OnClick += ItemOnClick;
        }
        _postcard.ElementAdded += _ =>
        {
            ShowNextButton();
            if (_postcard.GetElementsCount() >= _elementsToStartHint)
                HintNextButton();
        };
        _postcard.ElementAdded += BlockItems;
        _postcard.ElementRemoved += BlockItems;
        if (_postcard.GetElementsCount() > 0)
            ShowNextButton();
        BlockItems(null);
    }

    protected override void FillItems(int page)
    {
        _selectedItems = [.. _config.Items.Where(item => item.Group == page)];
        foreach (var (cell, item) in Items.Zip(_selectedItems))
            cell.SetItem(item.Icon, item.IconScale);
    }

    protected override void ShowHand() => ShowHand(Items[Dice.Int(0, Items.Count)]);

    protected override void Next()
    {
        Close();
        _postcard.DisableEditing();
        PostcardComplete?.Invoke();
    }

    // A tap alone takes nothing out: the hand shows what does, also to a child who has seen it before.
    private void ItemOnClick(CreativeGamesMenuItem item)
    {
        Tween.Punch(item.Object, Pose.Scale, new Vector3(0.15f), 0.3f, 2);
        _hands.AllowOneMore();
        ShowHand(item);
    }

    private void ShowHand(CreativeGamesMenuItem item) => EventBus.Send(new DragDropTutorialEvent(item.Object, _postcard.Object));

    private void BeginDrag(CreativeGamesMenuItem cell, LayoutPointerEventArgs args, LayoutRectDragEvents dragEvents)
    {
        EventBus.Send(new StopTutorialEvent());
        _itemsDraggingSpace.CreateElement(_selectedItems[cell.Index], cell.Object.Position, cell.GetItemScale(), args, dragEvents);
        ShowTabHand();
    }

    private void BlockItems(PostcardDraggableElement? element)
    {
        bool isFull = _postcard.GetElementsCount() >= _config.ItemsMax;
        foreach (var item in Items)
            item.BlockItem(isFull);
    }
}
