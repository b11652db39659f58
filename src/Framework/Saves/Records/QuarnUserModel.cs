using Quarn.Storage.UserFiles;

namespace Quarn.Storage.UserModel;

/// <summary>Keeps one data object under the simple name of its class. Errors go to the log and stop nobody.</summary>
public abstract class QuarnUserModel<TUserModel> : QuarnUserModelBase where TUserModel : class, new()
{
    [FromScene] private TUserModel _userModel = new();
    [FromScene] private string _fileName = typeof(TUserModel).Name;

    public TUserModel userData => _userModel;

    public override string fileName => _fileName;

    public override void Load() => Try(nameof(Load), () =>
    {
        if (!QuarnStorageIOHelper.Load(fileName, _userModel))
            _userModel = new TUserModel();
        AfterLoad();
    });

    public override void Save() => Try(nameof(Save), () =>
    {
        BeforeSave();
        QuarnStorageIOHelper.Save(fileName, _userModel);
    });

    public override void ResetData() => _userModel = new TUserModel();

    public void ResetData(TUserModel value) => Try("ResetData (override existing)", () => _userModel = QuarnStorageIOHelper.Clone(value));

    public override void Reset()
    {
        ResetData();
        QuarnStorageIOHelper.Remove(fileName);
    }

    public void Apply() => OnApply();

    /// <summary>This record's data in a support dump; none when the dump lacks it.</summary>
    public TUserModel? DecodeFromDump(DumpModel dumpModel) => dumpModel[fileName]?.Decode<TUserModel>(dumpModel.key);

    protected virtual void OnApply() { }

    /// <summary>Copies the state of the running game into the data.</summary>
    protected virtual void BeforeSave() { }

    protected virtual void AfterSave() { }

    /// <summary>Makes the state of the running game from the data.</summary>
    protected virtual void AfterLoad() { }

    private void Try(string method, Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Log.Error(error, fileName);
            QuarnUserModelExceptionsHandler.ReportException(new QuarnUserModelExceptionArgs(method, fileName, error));
        }
    }
}
