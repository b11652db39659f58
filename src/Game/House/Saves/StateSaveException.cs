namespace Zuraverov.Common.Bindings;

/// <summary>What is here or below begins anew with every visit.</summary>
public sealed class StateSaveException : Component;
