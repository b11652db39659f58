using Quarn.Core.Asyncs;
using Quarn.Localization;
using RodIroze.Games.StarsFigures.Star;

namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>A figure that is tapped as a whole. Stars come to its corners, then its lines and its picture appear.</summary>
public sealed class ChooseStarsFigure : Component
{
    private readonly List<StarView> _starViews = [];
    private readonly List<SceneObject> _trails = [];
    [FromScene] private StarPointerEvents _pointerEvents;
    [FromScene] private Area _collider;
    [FromScene] private float _noScale = 1.7f;
    [FromScene] private float _noScaleSeconds = 0.2f;
    [FromScene] private float _noSeconds = 1;
    private StarsFigure _starsFigure;
    private List<StarsFigureRay> _rays;

    /// <summary>It was tapped.</summary>
    public event Action<ChooseStarsFigure>? Click;

    public StarsFigure StarsFigure => _starsFigure;

    public string Id => StarsFigure.Id;

    public string Title => StarsFigure.Title;

    public LocalizedObject Audio => StarsFigure.Audio;

    public Area Collider => _collider;

    public List<StarsFigureOrigin> Origins { get; private set; }

    public IReadOnlyList<StarView> StarViews => _starViews;

    public void AddStar(StarView star, SceneObject trail)
    {
        _starViews.Add(star);
        _trails.Add(trail);
    }

    public void DestroyTrails()
    {
        _trails.ForEach(trail => trail.Destroy());
        _trails.Clear();
    }

    public void SetWaitState() => _starViews.ForEach(star => star.StarAnimator.SetWaitState());

    public void SetIdleState() => _starViews.ForEach(star => star.StarAnimator.SetIdleWithTextState());

    /// <summary>All its stars swell and shake their heads.</summary>
    public void PlayNo() => _starViews.ForEach(star => star.Object.Promise(PlayNoAsync, star));

    public void AllRaysFill()
    {
        foreach (var ray in _rays)
            if (!ray.IsFill)
                ray.Fill();
    }

    public void AllRaysHide() => _rays.ForEach(ray => ray.Hide());

    protected override void OnCreated()
    {
        _starsFigure = Object.Get<StarsFigure>()!;
        Origins = Object.FindAll<StarsFigureOrigin>();
        _rays = Object.FindAll<StarsFigureRay>();
        _pointerEvents.Click += () => Click?.Invoke(this);
    }

    private async Promise PlayNoAsync(StarView star)
    {
        star.StarAnimator.SetNoState();
        Tween.Scale(star.Object, new Vector3(_noScale), _noScaleSeconds).Forget();
        await Timeline.Delay(_noSeconds);
        Tween.Scale(star.Object, Vector3.One, _noScaleSeconds).Forget();
        star.StarAnimator.SetIdleWithTextState();
    }
}
