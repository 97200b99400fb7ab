namespace Playhouse.Games.Cars;

/// <summary>What one platform offers.</summary>
/// <param name="wheel">The key of its template.</param>
/// <param name="skiing">The key of what is there instead for a car on skis.</param>
internal sealed record Loader(SceneObject pullingContainer, string wheel, string skiing = "");
