namespace Quarn.Core.App;

/// <summary>What menu entries and links are made for.</summary>
public enum QuarnPlatform { None, Android, iOS, WebGL }
