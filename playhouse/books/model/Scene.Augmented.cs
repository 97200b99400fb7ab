namespace Playhouse.Books;

// In an augmented book, what children paint on a printed sheet shows on the things of its scene.
public sealed partial class Scene
{
    private static readonly NameId _arTexture = "_ARTex";

    /// <summary>What shows the painting that comes with the book, by the ids of the nodes.</summary>
    internal Dictionary<int, Material[]>? defaultArTextureMaterials;

    /// <summary>The painting that comes with the book, while the scene is loaded.</summary>
    internal Texture? defaultArTexture;

    internal void ShowPaintingOn(int nodeId, Material[] materials)
    {
        (defaultArTextureMaterials ??= [])[nodeId] = materials;
        foreach (var material in materials)
            material.SetTexture(_arTexture, defaultArTexture);
    }

    private void RegisterPainting()
    {
        if (project.IsAugmentedReality && player.arDefaultPainting)
            player.assetsManager.Register<Texture>(this, $"{id}-ar-paint-default", painting =>
            {
                defaultArTexture = painting;
                foreach (var material in defaultArTextureMaterials?.Values.SelectMany(static all => all) ?? [])
                    material.SetTexture(_arTexture, painting);
            });
    }
}
