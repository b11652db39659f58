namespace MetaGame;

public sealed class MainMenuUserSaveData
{
    [Saved] private float _scrollPosition;
    [Saved] private int _runIndex;

    public float ScrollPosition { get => _scrollPosition; set => _scrollPosition = value; }
}
