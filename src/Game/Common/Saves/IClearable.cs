namespace QuarnUser;

/// <summary>A record in memory. When its file is cleared it must forget too, or its next save would bring everything back.</summary>
public interface IClearable
{
    string FileName { get; }

    void Clear();
}
