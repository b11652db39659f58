namespace Engine;

/// <summary>Tools of developers, settings: packages have none of them, also not by way of the program's templates.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OwnScenesOnlyAttribute : Attribute;
