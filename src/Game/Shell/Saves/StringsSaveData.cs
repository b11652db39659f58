namespace MetaGame;

public class StringsSaveData : IListSave<string>
{
    [Saved] private List<string> _values = [];

    public List<string> Values => _values;
}
