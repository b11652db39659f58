namespace Quarn.Localization;

/// <summary>A text with values that reads in the present language.</summary>
public class LocalizedParam : ILocalizedParam
{
    private string _format = "";
    private Term _localizedFormat;
    private object[]? _params;

    public LocalizedParam() { }

    public LocalizedParam(Term localizedFormat, object[]? args = null) => Set(localizedFormat, args);

    public LocalizedParam(string format, object[]? args) => Set(format, args);

    public void Set(Term localizedFormat, object[]? args) => (_localizedFormat, _format, _params) = (localizedFormat, "", args);

    public void Set(string format, object[]? args) => (_localizedFormat, _format, _params) = (default, format, args);

    public virtual LocalizedParam SetParams(object[] args)
    {
        _params = args;
        return this;
    }

    public override string ToString()
    {
        string format = _localizedFormat.Text ?? _format;
        return _params == null ? format : string.Format(format, _params);
    }
}
