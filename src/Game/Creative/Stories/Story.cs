using MetaGame;
using Quarn.Controls.Layout;

namespace CreativeGames.Games.Stories;

/// <summary>A story among others: its picture, a star while it is new, or a sleeper until it can be seen.</summary>
public sealed class Story : Component
{
    [FromScene] private LayoutRectPointerEvents _pointerEvents;
    [FromScene] private SceneObject _openTransform;
    [FromScene] private Picture _openPreview;
    [FromScene] private SceneObject _newTransform;
    [FromScene] private SceneObject _soonTransform;

    public event Action<Story>? Click;

    public StoryData Settings { get; private set; } = new();

    public void Init(StoryData settings, Sprite? preview)
    {
        Settings = settings;
        bool isSoon = settings.Status == StoryStatus.Soon;
        _openTransform.Active = !isSoon;
        _soonTransform.Active = isSoon;
        _newTransform.Active = settings.Status == StoryStatus.New;
        _openPreview.Sprite = preview;
    }

    protected override void OnCreated() => _pointerEvents.Click += _ =>
    {
        if (Settings.Status != StoryStatus.Soon)
            Click?.Invoke(this);
    };
}
