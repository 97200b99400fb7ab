namespace Playhouse.Shell;

/// <summary>A scene of a <see cref="GameModule"/>.</summary>
internal sealed record GameScene(string Key, Func<SceneDefinition> Make)
{
    /// <summary>The name of the loaded scene; by default its key.</summary>
    public string? Name { get; init; }

    /// <summary>Stands in for what the child does on the way here, such as choosing a car, when the scene is opened alone.</summary>
    public Action? PrepareStandalone { get; init; }

    /// <summary>Seconds for which the loading screen stays by the scene's own rule, however quick the machine is.</summary>
    public float Hold { get; init; }

    public static GameScene Of<T>(string key) where T : SceneDefinition, new() => new(key, static () => new T());
}
