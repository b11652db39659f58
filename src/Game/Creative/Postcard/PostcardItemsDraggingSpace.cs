using Metagame.Audio;
using Quarn.Audio;
using Quarn.Controls.Layout;

namespace CreativeGames.Games.Postcard;

/// <summary>Where things are while a finger has them: before the card and the drawer.</summary>
public sealed class PostcardItemsDraggingSpace : Component
{
    private const float GrowSeconds = 0.3f;
    [FromScene] private Sound _touchSound;
    [Inject] private Postcard _postcard;
    [Inject] private QuarnAudio _quarnAudio;
    [Inject] private AudioFxService _audioFxService;

    /// <summary>A finger has let something go, on the card or beside it.</summary>
    public event Action? Dropped;

    public void CreateElement(PostcardItemSet item, Vector3 place, Vector3 scale, LayoutPointerEventArgs args, LayoutRectDragEvents dragEvents)
    {
        var element = SceneObject.Copy(item.ItemTemplate, Object).Get<PostcardDraggableElement>()!;
        element.Object.Position = place;
        element.Object.LocalScale = scale;
        element.Init(item);
        element.Item.SetOnCard(false);
        Tween.Scale(element.Object, _postcard.Object.Scale * item.ItemScale, GrowSeconds);
        element.BeginOuterDrag(args, dragEvents);
        AddElement(element);
    }

    /// <summary>As if every finger let go.</summary>
    public void Drop()
    {
        foreach (var element in Object.FindAll<PostcardDraggableElement>())
            PlaceElement(element);
    }

    protected override void OnStarted()
    {
        _postcard.EnableEditing();
        _postcard.ElementRemoved += AddElement;
    }

    private void AddElement(PostcardDraggableElement element)
    {
        _quarnAudio.PlayFx(_touchSound);
        element.Object.MoveTo(Object);
        element.EndDrag += PlaceElement;
    }

    private void PlaceElement(PostcardDraggableElement element)
    {
        element.EndDrag -= PlaceElement;
        Tween.Kill(element.Object);
        if (_postcard.Overlaps(element.Object.Position))
        {
            _postcard.AddPart(element);
            _audioFxService.PlaySuccess();
        }
        else
        {
            element.SetTouchable(false);
            element.Item.FadeOut();
            _quarnAudio.PlayFx(_touchSound);
        }
        Dropped?.Invoke();
    }
}
