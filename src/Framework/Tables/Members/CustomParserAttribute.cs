namespace Quarn.Sheets;

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class CustomParserAttribute(Type parserType) : Attribute
{
    public Type parserType { get; } = parserType;

    public ICustomParser? Create() => Activator.CreateInstance(parserType) as ICustomParser;
}
