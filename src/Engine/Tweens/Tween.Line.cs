namespace Engine;

// Several in a line.
public partial class Tween
{
    /// <summary>A sequence, itself a tween, built with Then, With, At, Wait and Call.</summary>
    public static Tween Line() => new TweenLine();

    /// <summary>At the end of the line.</summary>
    public Tween Then(Tween next) => AsLine.Add(next, AsLine.Length);

    /// <summary>Together with the one added last.</summary>
    public Tween With(Tween beside) => AsLine.Add(beside, AsLine.Latest);

    public Tween At(float seconds, Tween next) => AsLine.Add(next, seconds);

    public Tween Wait(float seconds) => AsLine.Add(new Motion(null, seconds, Ease.Linear, null, static _ => { }), AsLine.Length);

    public Tween Call(Action action) => AsLine.Add(new TweenCall(action), AsLine.Length);

    private TweenLine AsLine => this as TweenLine ?? throw new InvalidOperationException("Only a Tween.Line() takes further tweens");
}
