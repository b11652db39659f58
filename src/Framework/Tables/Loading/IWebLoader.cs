namespace Quarn.Sheets;

public interface IWebLoader
{
    Task<string> Load(string url);
}
