namespace Quarn.Core.App;

public enum BuildType { None, Release, Debug }
