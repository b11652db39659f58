namespace Quarn.Game.LearnWrite;

/// <summary>A letter or digit to write.</summary>
public sealed class WriteTargetView : Component
{
    public WriteTargetPresenter Presenter { get; private set; }

    protected override void OnCreated() => Presenter = new WriteTargetPresenter(this);
}
