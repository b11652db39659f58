/// <summary>The child drags a number.</summary>
/// <param name="Id">The number's text.</param>
public readonly record struct ExamplesNumberBusEvent(string Id);

/// <summary>The child drops a number on the place of the missing one.</summary>
/// <param name="Id">The number's text.</param>
public readonly record struct ExamplesBusEvent(string Id);
