namespace RodIroze.Games.DrawSymbol;

/// <summary>A picture in pieces to put together.</summary>
public abstract class LetterPictureGameBase : Component
{
    [FromScene] protected RotatePuzzlePicture _picture;
    [FromScene] private Particles? _particleSystem;

    public event Action? Complete;

    public virtual bool IsForTaps => true;

    /// <summary>Cuts and mixes it. Nothing can be touched yet.</summary>
    public virtual void SetPicture(PictureConfig config) => _picture.Config = config;

    public abstract void Launch();

    /// <summary>Asks for the hand on a piece that is not right yet.</summary>
    public abstract void ShowHand();

    /// <summary>A piece's own copy of the picture. It is seen only inside the piece.</summary>
    protected RotatePuzzlePicture CopyPicture(SceneObject piece)
    {
        var copy = SceneObject.Copy(_picture, _picture.Object.Parent);
        copy.SpriteMaskInteraction = MaskMode.Inside;
        copy.Object.MoveTo(piece);
        return copy;
    }

    protected void FireComplete()
    {
        // Without the gaps between its pieces.
        _picture.Object.Active = true;
        if (_particleSystem != null)
            _particleSystem.Play();
        Complete?.Invoke();
    }
}
