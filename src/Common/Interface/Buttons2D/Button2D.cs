namespace Velko.UI;

/// <summary>A picture of the world as a button. It serves wherever a button is asked for.</summary>
public sealed class Button2D : Selectable2D
{
    public event Action? onClick
    {
        add => Click += value;
        remove => Click -= value;
    }
}
