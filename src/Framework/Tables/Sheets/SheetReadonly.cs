namespace Quarn.Sheets.Api;

/// <summary>A sheet as records.</summary>
public abstract class SheetReadonly<T> : Sheet where T : class, new()
{
    public T[] data { get; private set; } = [];

    protected override void Fill(RawSheetReadonly sheet) => data = [.. sheet.Parse<T>().OfType<T>()];
}
