namespace RodIroze.Games.ComparingNumbers.Fishes;

/// <summary>A kind of fish: its picture, motions and the bubble for its number.</summary>
public sealed class FishView : Component
{
    [FromScene] private SceneObject _renderer;
    [FromScene] private Text _text;
    [FromScene] private Animator _animator;
    [FromScene] private Area _area;

    public SceneObject Renderer => _renderer;

    public Text Text => _text;

    public Animator Animator => _animator;

    public Area Area => _area;
}
