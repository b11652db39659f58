using CreativeGames.Games.Coloring.Configs;
using MetaGame;
using MiniGames.Coloring;
using Quarn.Controls.Layout;

namespace CreativeGames.Games.Coloring;

/// <summary>A line drawing in its frame, over what the child has painted on it.</summary>
public sealed class ColoringMenuPictureButton : Component, IChooseCreativeGameTutorialTarget
{
    [FromScene] private Picture _paintSprite;
    [FromScene] private Picture _contourSprite;
    [FromScene] private LayoutRectPointerEvents _pointerEvents;
    [FromScene] private Animator _animator;

    public event Action<ColoringMenuPictureButton>? Clicked;

    public int Id { get; private set; }

    public bool IsPainted => _paintSprite.Sprite != null;

    public bool IsTutorialAllowed => true;

    public SceneObject TutorialTarget => Object;

    public void Setup(ColoringLevelConfig level)
    {
        Id = level.Id;
        var lines = Assets.Get<TextureRLEAsset>(level.OutlineResourceName)
            ?? throw new InvalidOperationException($"There is no line drawing '{level.OutlineResourceName}'");
        _contourSprite.Sprite = Whole(lines.CreateContour());
        _paintSprite.Sprite = SavedPainting.LoadPreview(level.OutlineResourceName) is { } painting ? Whole(painting) : null;
    }

    public void Bounce() => _animator.Trigger("Bounce");

    protected override void OnCreated() => _pointerEvents.Click += _ => Clicked?.Invoke(this);

    private static Sprite Whole(Texture texture) => new(texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f));
}
