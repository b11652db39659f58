namespace Utils.Motions;

public interface IGridDimensions
{
    int gridCountX { get; }

    int gridCountY { get; }
}
