namespace MetaGame;

public interface IListSave<TValue>
{
    List<TValue> Values { get; }
}
