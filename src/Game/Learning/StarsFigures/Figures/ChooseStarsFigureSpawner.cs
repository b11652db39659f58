using Quarn.Core.Asyncs;
using Quarn.Core.Collections;
using QuarnGeometry;
using RodIroze.Games.StarsFigures.Star;

namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>Lets the stars of figures come down from the sky, some at a time, and sends them back there.</summary>
public sealed class ChooseStarsFigureSpawner : Component
{
    [FromScene] private SceneObject _starsTrailProto;
    /// <summary>Stars that come at the same time.</summary>
    [FromScene] private int _spawnCount = 3;
    [FromScene] private float _spawnTimeout = 0.05f;
    [FromScene] private float _jumpDuration = 0.5f;
    [FromScene] private float _comingJumpPower = 5;
    [FromScene] private float _leavingJumpPower = 2;
    [FromScene] private float _showDelay = 0.15f;
    /// <summary>Stars come from all along it.</summary>
    [FromScene] private QuarnSpline _path;
    [Inject] private StarViewFactory _starViewFactory;
    private int _burst;

    public async Promise SpawnAsync(IReadOnlyList<ChooseStarsFigure> figures)
    {
        var path = new SplinePath(_path);
        _burst = _spawnCount;
        foreach (var figure in figures)
        {
            var ids = new RingQueue<string>(_starViewFactory.GetIdsByType()[StarViewType.None]);
            foreach (var origin in figure.Origins)
            {
                var star = _starViewFactory.Instantiate(ids.Dequeue(), origin.Transform);
                star.Object.Position = SomewhereOn(path);
                Tween.Jump(star.Object, Vector3.Zero, _comingJumpPower, _jumpDuration, local: true).Forget();
                figure.AddStar(star, SceneObject.Copy(_starsTrailProto, star.Object));
                await PauseAfterBurst();
            }
        }

        await Timeline.Delay(_showDelay);
        foreach (var figure in figures)
            ShowFigure(figure);
    }

    public async Promise HideAsync(IReadOnlyList<ChooseStarsFigure> figures)
    {
        var path = new SplinePath(_path);
        foreach (var figure in figures)
            HideFigure(figure);
        await Timeline.Delay(_showDelay);
        _burst = _spawnCount;
        foreach (var star in figures.SelectMany(it => it.StarViews))
        {
            star.Object.Find<Particles>()!.Play();
            Tween.Jump(star.Object, SomewhereOn(path), _leavingJumpPower, _jumpDuration).By(Ease.InCubic).Forget();
            await PauseAfterBurst();
        }
    }

    public void ShowFigure(ChooseStarsFigure figure)
    {
        figure.StarsFigure.FillAnimator.Show();
        figure.AllRaysFill();
    }

    public void HideFigure(ChooseStarsFigure figure)
    {
        figure.StarsFigure.FillAnimator.Hide();
        figure.AllRaysHide();
    }

    private static Vector3 SomewhereOn(SplinePath path) => path.GetPosition(Dice.Float(0, 1)).position;

    private async Promise PauseAfterBurst()
    {
        if (--_burst > 0)
            return;
        _burst = _spawnCount;
        await Timeline.Delay(_spawnTimeout);
    }
}
