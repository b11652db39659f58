namespace Quarn.Core.CrossPromo;

/// <param name="Index">The one to begin with.</param>
public sealed record CrossPromoAppsPayload(string[] Apps, int Index);
