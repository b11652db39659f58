namespace Quarn.Sheets;

/// <summary>The records of an online table as they were when it was last fetched.</summary>
public abstract class GoogleTableConfig<T> : Asset
{
    [FromScene] private GoogleTablesUrlConfig _urlConfig;
    [FromScene] private string _tableId = "";
    [FromScene] public T[] data = [];

    public string Url => _urlConfig.FormatTableUrl(_tableId);

    /// <summary>Takes the records of another asset of this kind; anything else changes nothing.</summary>
    public void Reload(Asset? value)
    {
        if (value is GoogleTableConfig<T> other)
            data = other.data;
    }
}
