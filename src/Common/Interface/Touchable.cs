namespace Common.Core;

/// <summary>Takes touches and, without a text, draws nothing.</summary>
public class Touchable : Text;
