namespace Metagame.Tutorials.Events;

/// <summary>Which way a tapping hand points.</summary>
public enum TutorialHandMode { None, Right, Left }
