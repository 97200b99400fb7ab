namespace Playhouse.Gameplay;

internal static class Requirements
{
    /// <summary>Gives the first component of this kind, or throws an error that names the one to add.</summary>
    public static T Require<T>(this SceneObject thing, string component) where T : class =>
        thing.Get<T>() ?? throw new InvalidOperationException($"\"{thing.Path}\" needs {component}");
}
