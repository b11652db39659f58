namespace Engine;

public enum Shape { Box, Ball, Capsule, Hull, Mesh }
