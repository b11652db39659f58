namespace RodIroze.Games.ComparingNumbers;

public interface ISign
{
    /// <summary>It has found its place, where it is shown from now on.</summary>
    void SetCorrect();
}
