namespace Quarn.Game.LearnWrite;

/// <summary>One stroke of a letter.</summary>
[Needs(typeof(SplineSlider))]
public sealed class WriteTargetPartView : Component
{
    public WriteTargetPartPresenter Presenter { get; private set; }

    protected override void OnCreated() => Presenter = new WriteTargetPartPresenter(this, Object.Get<SplineSlider>()!);
}
