namespace Playhouse.Shell;

/// <summary>A template of a <see cref="GameModule"/>.</summary>
/// <param name="PlayedIn">For a template that is a whole game, the key of the scene that plays it.</param>
internal sealed record GameTemplate(string Key, Func<SceneObject> Make, string? PlayedIn = null)
{
    /// <inheritdoc cref="Template.ArtFolders"/>
    public IReadOnlyList<string> ArtFolders { get; init; } = [];

    /// <summary>Registers it, so that <see cref="Templates"/> finds it by its key.</summary>
    public void Register() => Templates.Register(Key, Make, ArtFolders);
}
