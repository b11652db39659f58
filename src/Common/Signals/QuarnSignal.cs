namespace QuarnStates.Signals;

/// <summary>Something that happens in a scene, such as "a bath is full". Only the file counts.</summary>
public class QuarnSignal : Asset;
