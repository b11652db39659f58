namespace Quarn.Sheets.Api;

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class SheetConverterAttribute : Attribute
{
    public Type? fromSheet { get; set; }

    public Type? toSheet { get; set; }

    public IFromSheet? CreateFromSheetConverter() => fromSheet == null ? null : Activator.CreateInstance(fromSheet) as IFromSheet;

    public IToSheet? CreateToSheetConverter() => toSheet == null ? null : Activator.CreateInstance(toSheet) as IToSheet;
}
