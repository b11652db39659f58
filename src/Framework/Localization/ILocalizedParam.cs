namespace Quarn.Localization;

public interface ILocalizedParam
{
    LocalizedParam SetParams(object[] args);
}
