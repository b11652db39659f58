using Metagame.Audio;
using Quarn.Core.Asyncs;

namespace RodIroze.Games.LogicalSquare;

/// <summary>The tray with one figure of each kind. When nobody drags them, they hop in turn.</summary>
public sealed class DragVariantController : Component
{
    [FromScene] private LogicalSquareDragPart _figureTemplate;
    [FromScene] private Animator _animator;
    [FromScene] private float _hintDelay = 3;
    [FromScene] private float _hintPause = 0.3f;
    [FromScene] private float _hintEndDelay = 1;
    [Inject] private LogicalSquareAudioFxService _audioFx;
    private List<DragVariant> _variants = [];

    public void Init(Set set)
    {
        _variants = Object.FindAll<DragVariant>();
        for (int i = 0; i < _variants.Count; i++)
            _variants[i].Init(set.Combinations[i], _figureTemplate);
    }

    public void ShowFigures()
    {
        _variants.ForEach(variant => variant.ShowImmediately());
        _audioFx.PlayAppearSound();
        StartBounce();
    }

    public void Show() => _animator.Trigger("Show");

    /// <summary>The next figure of this kind.</summary>
    public void SetNext(string id)
    {
        var variant = GetVariant(id);
        variant.CreateFigure(_figureTemplate);
        variant.Show();
    }

    public DragVariant GetVariant(string id) => _variants.First(variant => variant.Id == id);

    /// <summary>One of those that are left over.</summary>
    public void ServeTo(SceneObject mouth) => _variants[Dice.Int(0, _variants.Count)].ServeTo(mouth);

    public void StartBounce() => Object.Promise(Bounce);

    public void StopBounce() => Object.CancelPromise(Bounce);

    private async Promise Bounce()
    {
        while (true)
        {
            await Timeline.Delay(_hintDelay);
            foreach (var variant in _variants)
            {
                variant.Bounce();
                await Timeline.Delay(_hintPause);
            }
            await Timeline.Delay(_hintEndDelay);
        }
    }
}
