namespace Playhouse.Games.Planes;

/// <summary>The flat shapes that show where the parts of a bridge belong: pale ones have nothing yet to rest on.</summary>
internal sealed class BridgeShadows
{
    /// <summary>Leaves a thin line between neighbours.</summary>
    private const float Scale = 0.97f;

    private readonly Material _ready = Make("#6486ad");
    private readonly Material _later = Make("#a3c3de");

    public SceneObject Make(string drawing, BridgePartPlace place)
    {
        var shadow = Content.Figure(drawing, Scale);
        Cover(shadow, place.hasSupport ? _ready : _later);
        place._supported.Add(() =>
        {
            Cover(shadow, _ready);
            place.Beckon();
        });
        return shadow;
    }

    private static void Cover(SceneObject shadow, Material material)
    {
        foreach (var renderer in shadow.GetAllBelow<Renderer>(Search.All))
            renderer.Material = material;
    }

    private static Material Make(string color)
    {
        var material = Material.From("Haze")!;
        material.SetColor("_Color", Color.Parse(color));
        return material;
    }
}
