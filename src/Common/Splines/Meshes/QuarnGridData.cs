namespace QuarnGeometry.Core;

/// <summary>A table whose outermost cells go on for ever.</summary>
public sealed class QuarnGridData<T>
{
    public T[] cells = [];

    public int countRows { get; private set; }

    public int countColumns { get; private set; }

    public T this[int row, int column]
    {
        get => cells[CalcIndex(row, column)];
        set => cells[CalcIndex(row, column)] = value;
    }

    public void Initialize(int rowsCount, int columnsCount)
    {
        (countRows, countColumns) = (rowsCount, columnsCount);
        cells = new T[rowsCount * columnsCount];
    }

    public int CalcIndex(int row, int column) => Math.Clamp(row, 0, countRows - 1) * countColumns + Math.Clamp(column, 0, countColumns - 1);
}
