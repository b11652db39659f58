namespace Velko.Asyncs;

[Flags]
public enum CommandAttributes
{
    None,

    /// <summary>Is done also when the chain ends before it comes to it.</summary>
    InvokeOnTerminate,
}
