using System.Globalization;
using Metagame.Audio;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Game.Mechanics.GridItems;
using Quarn.Game.Mechanics.GridItems.Appearance;

namespace RodIroze.Games.Examples.Flowers;

/// <summary>A flower to count: tapped, it shows its number. One that is taken away sinks into the earth.</summary>
public sealed class Flower : Component, IFactoryInit<FlowerCreateArgs>, IGridItem, IGridItemAppearance, IPressable
{
    [FromScene] private Picture _spriteRenderer;
    [FromScene] private Animator _animator;
    [FromScene] private Particles _particles;
    [FromScene] private string _audioName = "";
    // As its picture is drawn.
    [FromScene] private float _size = 2.57f;
    [FromScene] private float _fadeDelay = 3;
    [FromScene] private float _numberSeconds = 2;
    [Inject] private SceneAudioFxService _audioService;
    private FlowerCreateArgs _args;
    private bool _faded, _blocked, _isClicked;

    public Vector2 CellPosition { get; private set; }

    public void Init(FlowerCreateArgs args)
    {
        _args = args;
        Object.Name = args.Id + args.Number.Number;
        _spriteRenderer.Sprite = args.Sprite;
        _blocked = true;
    }

    public bool IsFaded() => _faded;

    public void SetCellPosition(Vector2 position)
    {
        CellPosition = position;
        Object.Position = new Vector3(position, 0);
        _args.Number.SetPosition(Object.Position);
    }

    public void SetCellSize(Vector2 size)
    {
        Object.LocalScale = new Vector3(size.X / _size);
        _args.Number.SetSize(Object.LocalScale);
    }

    public async Promise Show(float duration)
    {
        await Timeline.Delay(duration);
        _args.Number.Show();
    }

    public async Promise Hide(float duration)
    {
        await Timeline.Delay(duration);
        _args.Number.Hide();
        _isClicked = false;
    }

    public void OnPointerDown(Pointer pointer)
    {
        if (_faded)
            return;
        Bounce();
        if (_blocked || _isClicked)
            return;
        _isClicked = true;
        _args.CallBackAction(this);
        _particles.Play();
        _args.Number.Show();
        Object.Promise(CounterTimer);
        _audioService.PlaySound(_audioName);
    }

    public void SetText(int number) => _args.Number.SetText(number.ToString(CultureInfo.InvariantCulture));

    public void Bounce() => _animator.Trigger("Bounce");

    public void Shake() => _animator.Trigger("Shake");

    public void Finish() => _animator.Trigger("Finish");

    public void Unblock() => _blocked = false;

    public void Block()
    {
        Object.CancelPromise(CounterTimer);
        _blocked = true;
        _args.Number.Hide();
    }

    /// <summary>May be counted again.</summary>
    public void ResetFlower()
    {
        Object.CancelPromise(CounterTimer);
        _args.Number.Hide();
        _isClicked = false;
    }

    /// <summary>The child sees it first, and then how it is taken away.</summary>
    public void SetFaded()
    {
        _faded = true;
        Object.Promise(FadeFlower);
    }

    private async Promise FadeFlower()
    {
        await Timeline.Delay(_fadeDelay);
        _animator.Trigger("Fade");
    }

    private async Promise CounterTimer()
    {
        await Timeline.Delay(_numberSeconds);
        _args.Number.Hide();
    }
}
