namespace Playhouse.Books;

/// <summary>Materials of a book, which all things with the same look and pictures share.</summary>
public sealed class MaterialPool : Component
{
    /// <param name="shaderName">Without "BookPlayer/"; null for the plain one.</param>
    /// <param name="onUpdate">Hears each time that one of its pictures has come or gone.</param>
    public Material? Register(Node node, string? shaderName, string mainKey, string? secondaryKey, Action<Material>? onUpdate) =>
        throw new NotImplementedException();

    public Material? Register<T>(Node node, string? shaderName, string mainKey, string? secondaryKey, Action<Material, T>? onUpdate, T data) =>
        throw new NotImplementedException();

    public Material? Register<T>(Scene scene, string? shaderName, string mainKey, Action<Material, T>? onUpdate, T data) =>
        throw new NotImplementedException();

    public void RemoveAll() => throw new NotImplementedException();
}
