using Quarn.Controls.Layout;

namespace CreativeGames.Games.Postcard;

/// <summary>A frame to tap, with something in it that the child has made.</summary>
public abstract class CreativeGamesItemContainer<T> : Component where T : Component
{
    [FromScene] private T _content;
    [FromScene] private LayoutRectPointerEvents _pointerEvents;

    public event Action<T>? Click;

    protected T Content => _content;

    protected override void OnCreated() => _pointerEvents.Click += _ => Click?.Invoke(_content);
}
