using System.Globalization;
using CreativeGames.Games.Coloring.Configs;
using CreativeGames.Games.Coloring.UserData;
using MetaGame;
using Metagame.Audio;
using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;

namespace CreativeGames.Games.Coloring;

/// <summary>The child walks through the museum and takes a picture to colour.</summary>
public sealed class ColoringSelectScenario : ChooseCreativeGameScenario, ISceneScenarioLoad, ISceneScenarioFinish
{
    [FromScene] private LayoutScroll _scroll;
    [FromScene] private List<ColoringPictureTab> _halls;
    /// <summary>In the order of the halls.</summary>
    [FromScene] private List<ColoringTabButton> _banners;
    [FromScene] private VoiceLine _invitation;
    [FromScene] private ChooseCreativeGameTutorial _tutorial;
    [FromScene] private float _scrollDuration = 0.7f;
    [FromScene] private float _hopSeconds = 0.35f;
    [Inject] private ColoringThemeConfig _themes;
    [Inject] private ColoringUserSave _save;
    private readonly PromiseCompletionSource<ColoringMenuPictureButton> _chosen = new();
    private ColoringPictureTab? _hall;
    private bool _isChosen;

    public override void OnInit()
    {
        _save.Load();
        for (int i = 0; i < _banners.Count; i++)
        {
            var hall = _halls[i];
            _banners[i].Selected += () => _scroll.GlideTo(hall.Object, _scrollDuration);
        }
    }

    public async Promise Load()
    {
        foreach (var hall in _halls)
        {
            foreach (var (picture, level) in hall.Pictures.Zip(ThemeOf(hall).LevelConfigs))
            {
                picture.Setup(level);
                picture.Clicked += Choose;
            }
            // The cover moves on.
            await Timeline.SkipFrame();
        }
        // A theme of an older version may be gone.
        var last = _halls.Find(hall => hall.Theme == _save.userData.SelectedTheme) ?? _halls[0];
        _scroll.ScrollPosition = last.ScrollPosition(_scroll.ParentSize!.Value.X);
        _scroll.ContentAlignChanged += (_, _, _) => ShowTheme();
        _scroll.ContentAlignChangedByTween += _ => ShowTheme();
        ShowTheme();
    }

    public override async Promise<ChooseCreativeGameResult?> RunScenario()
    {
        _invitation.Say();
        _tutorial.RunTutorial();
        var picture = await _chosen.promise;
        _tutorial.StopTutorial();
        picture.Bounce();
        await Timeline.Delay(_hopSeconds);
        return new ChooseCreativeGameResult(picture.Id.ToString(CultureInfo.InvariantCulture), ThemeOf(_halls.Find(hall => hall.Pictures.Contains(picture))!).GameScene);
    }

    public void Finish()
    {
        if (_hall != null)
            _save.userData.SelectedTheme = _hall.Theme;
        _save.Save();
    }

    private ColoringTheme ThemeOf(ColoringPictureTab hall) => _themes.Themes.FirstOrDefault(theme => theme.Name == hall.Theme)
        ?? throw new InvalidOperationException($"There are no pictures for the hall '{hall.Theme}'");

    private void Choose(ColoringMenuPictureButton picture)
    {
        // Only the first one counts.
        if (_isChosen)
            return;
        _isChosen = true;
        _chosen.SetResult(picture);
    }

    private void ShowTheme()
    {
        float width = _scroll.ParentSize!.Value.X, place = _scroll.ScrollPosition;
        ColoringPictureTab? nearest = null;
        foreach (var hall in _halls)
            if (nearest == null || MathF.Abs(hall.ScrollPosition(width) - place) < MathF.Abs(nearest.ScrollPosition(width) - place))
                nearest = hall;
        if (nearest == _hall)
            return;
        _hall = nearest;
        for (int i = 0; i < _banners.Count; i++)
            _banners[i].SetSelected(_halls[i] == _hall);
    }
}
