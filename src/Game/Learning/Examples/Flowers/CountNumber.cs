using Quarn.Core;

namespace RodIroze.Games.Examples.Flowers;

/// <summary>Pops up above a flower when it is counted.</summary>
public sealed class CountNumber : Component, IFactoryInit<CountNumbersCreateArgs>
{
    [FromScene] private Text _text;
    [FromScene] private Animator _animator;

    public int Number { get; private set; }

    public void Init(CountNumbersCreateArgs args)
    {
        Number = args.Number;
        Object.Name = args.Id + Number;
    }

    public void SetPosition(Vector3 point) => Object.Position = point;

    public void SetSize(Vector3 scale) => Object.LocalScale = scale;

    public Vector3 GetScale() => Object.LocalScale;

    public void SetText(string text) => _text.Value = text;

    public void Show() => _animator.Set("Show", true);

    public void Hide() => _animator.Set("Show", false);
}
