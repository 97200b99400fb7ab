namespace Playhouse.Games.Boats;

/// <summary>The large things on the ground of the sea.</summary>
internal static class Reefs
{
    private const float Top = -4.9f;

    public static IReadOnlyList<string> All { get; } =
        ["decor-wreck", "decor-castle", "decor-garden", "decor-car", "decor-temple", "decor-organ"];

    public static SceneObject Make(string drawing)
    {
        var reef = new SceneObject(drawing, new ObjectView { disableChildren = true, width = -10 });
        reef.Add(Content.Figure(drawing).LitBySky(), at: (0, Top)).Add(new SortingGroup { Order = SeaOrders.Finds });
        return reef;
    }
}
