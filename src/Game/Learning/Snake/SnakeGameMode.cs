namespace RodIroze.Games.Snake;

public enum SnakeGameMode
{
    Words,
    Numbers,
    Colors,
}
