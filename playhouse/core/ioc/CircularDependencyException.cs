namespace Playhouse.Core;

/// <summary>Two types need each other.</summary>
public sealed class CircularDependencyException(string message, Exception? inner = null) : Exception(message, inner);
