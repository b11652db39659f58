namespace Velko.Transition;

/// <summary>A kind of cover. Only which file it is counts.</summary>
public sealed class TransitionType : Asset;
