namespace Quarn.Sheets.Api;

/// <summary>Marks the way back, for tools that write tables.</summary>
public interface IToSheet;
