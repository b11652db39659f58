namespace Utils.Motions;

/// <summary>Has a box in its own space.</summary>
public interface IBoundsContainer
{
    Bounds boundsContainerValue { get; set; }
}

public interface IBoundsContainerArray
{
    IBoundsContainer[] boundsArray { get; }
}
