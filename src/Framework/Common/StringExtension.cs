using System.Diagnostics.CodeAnalysis;

namespace Quarn.Core;

public static class StringExtension
{
    [return: NotNullIfNotNull(nameof(text))]
    public static string? Truncate(this string? text, int maxLength) => text?.Length > maxLength ? text[..maxLength] : text;
}
