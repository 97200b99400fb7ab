namespace Playhouse.Shell;

/// <summary>A place where the app can begin: a scene, with the template that it plays if it needs one.</summary>
internal sealed record Opening(string Scene, string? Template = null)
{
    /// <summary>What a script calls it.</summary>
    public string Key => Template ?? Scene;

    /// <summary>Runs when the services are awake, before the scene is loaded.</summary>
    public Action? Prepare { get; init; }
}
