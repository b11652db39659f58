namespace Engine;

/// <summary>"end" where Parameter is below 0; else the parameter is compared: -1 less, 0 equal, 1 greater.</summary>
internal readonly record struct Condition(int Parameter, int Sign, float Value, bool Not = false)
{
    public bool Holds(float value) => (value.CompareTo(Value) == Sign) != Not;
}
