using Quarn.Storage.UserModel;

namespace Quarn.Storage.UserFiles;

public class UserModelFile
{
    [FromScene] private string _name = "";
    [FromScene] private QuarnUserModelType _type = QuarnUserModelType.Default;

    public string Name { get => _name; set => _name = value; }

    public QuarnUserModelType Type { get => _type; set => _type = value; }
}
