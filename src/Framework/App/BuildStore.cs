namespace Quarn.Core.App;

/// <summary>The store a build is made for.</summary>
public enum BuildStore { Unknown, GooglePlay, AppStore, RuStore, AppGallery }
