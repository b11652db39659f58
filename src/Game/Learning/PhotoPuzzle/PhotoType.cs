namespace RodIroze.Games.PhotoPuzzle;

/// <summary>Who is in a picture. Tasks name them, and the strips go through them in this order.</summary>
public enum PhotoType
{
    None,
    Lion,
    Cat,
    Pig,
    Bear,
    Fox,
    Rabbit,
    Panda,
    Koala,
    Tiger,
    Dog,
    Mouse,
    Monkey,
    Cow,
    Raccoon,
}
