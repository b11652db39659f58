namespace Engine;

/// <summary>The robot couldn't do what a child should be able to do.</summary>
public class RobotException(string message) : Exception(message);
