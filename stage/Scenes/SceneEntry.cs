namespace Stage;

/// <summary>A scene that can be loaded. Names may repeat, keys may not.</summary>
/// <param name="Path">A text that tells scenes of the same name apart.</param>
public sealed record SceneEntry(string Key, string Name, string Path, Func<SceneDefinition> Make)
{
    /// <summary>Its place in the order in which the scenes were registered.</summary>
    public int Index { get; internal init; } = -1;
}
