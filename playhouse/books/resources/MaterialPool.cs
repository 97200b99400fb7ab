namespace Playhouse.Books;

/// <summary>Materials of a book, which all things with the same look and pictures share.</summary>
public sealed class MaterialPool : Component
{
    private const string UsualLook = "Default";

    private static readonly NameId _mainTexture = "_MainTex";
    private static readonly NameId _secondTexture = "_SecondTex";

    internal readonly Dictionary<(Shader Shader, string MainKey, string? SecondaryKey), Material> materials = [];
    internal readonly HashSet<(int Id, Material Material)> registeredNodeMaterials = [];

    /// <param name="shaderName">Without "BookPlayer/"; null for the plain one.</param>
    /// <param name="onUpdate">Hears each time that one of its pictures has come or gone.</param>
    /// <returns>Null when there is no such shader.</returns>
    public Material? Register(Node node, string? shaderName, string mainKey, string? secondaryKey, Action<Material>? onUpdate) =>
        Register((BaseBehaviour)node, shaderName, mainKey, secondaryKey, onUpdate);

    /// <inheritdoc cref="Register(Node, string?, string, string?, Action{Material}?)"/>
    public Material? Register<T>(
        Node node, string? shaderName, string mainKey, string? secondaryKey, Action<Material, T>? onUpdate, T data) =>
        Register((BaseBehaviour)node, shaderName, mainKey, secondaryKey, material => onUpdate?.Invoke(material, data));

    /// <inheritdoc cref="Register(Node, string?, string, string?, Action{Material}?)"/>
    public Material? Register<T>(Scene scene, string? shaderName, string mainKey, Action<Material, T>? onUpdate, T data) =>
        Register(scene, shaderName, mainKey, null, material => onUpdate?.Invoke(material, data));

    public void RemoveAll()
    {
        materials.Clear();
        registeredNodeMaterials.Clear();
    }

    private Material? Register(BaseBehaviour owner, string? shaderName, string mainKey, string? secondaryKey, Action<Material>? onUpdate)
    {
        if (string.IsNullOrEmpty(shaderName))
            shaderName = UsualLook;
        if (BookShaders.Find(shaderName) is not { } shader)
        {
            Log.Error($"Shader not found: {shaderName}");
            return null;
        }
        if (string.IsNullOrEmpty(secondaryKey))
            secondaryKey = null;
        if (!materials.TryGetValue((shader, mainKey, secondaryKey), out var material))
            materials.Add((shader, mainKey, secondaryKey), material = new Material(shader) { Name = mainKey });
        if (!registeredNodeMaterials.Add((owner.id, material)))
            return material;

        // Without a second picture, shaders take the shape from the first.
        Follow(mainKey, _mainTexture);
        if (secondaryKey != null)
            Follow(secondaryKey, _secondTexture);
        return material;

        void Follow(string key, NameId property) => owner.player.assetsManager.Register<Texture>(owner, key, texture =>
        {
            material.SetTexture(property, texture);
            onUpdate?.Invoke(material);
        });
    }
}
