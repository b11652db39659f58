namespace Metagame;

public enum Language
{
    None,
    Russian,
    English,
}
