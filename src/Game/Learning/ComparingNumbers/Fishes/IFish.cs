namespace RodIroze.Games.ComparingNumbers.Fishes;

public interface IFish
{
    void SetText(int count);

    bool IsLeft();
}
