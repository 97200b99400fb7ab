namespace Playhouse.Games.Boats;

/// <summary>The sand at the bottom: a floor, low dunes with something on each, and three shallows that reach up to the keels.</summary>
internal static class SeaBottom
{
    /// <summary>Where the top of a dune is: low in the picture of a boat that sails.</summary>
    private const float DuneTop = -4.75f;

    /// <summary>From what bodies lie on down to the middle of the sand's picture.</summary>
    private const float SandMiddle = 0.9f;

    private const float RidgeMiddle = -6;
    private const float RidgeShare = 0.45f;
    private const float FirstDune = 24;
    private const float LastDune = 955;

    private const int Shallows = 3;

    /// <summary>Half of the room that each shallow has for itself.</summary>
    private const float ShallowRoom = 26;

    private static readonly string[] _sands = ["shallow-a", "shallow-b", "shallow-c"];

    private static readonly (string Drawing, string Sound, float Size)[] _finds =
    [
        ("clam", "bubble", 0.85f), ("treasure", "sparkle", 0.8f), ("octopus-cave", "bubble", 0.75f), ("wreck-anchor", "knock", 0.8f),
        ("coral-a", "bubble", 0.9f), ("coral-b", "bubble", 0.85f), ("weed-a", "rustle", 0.75f), ("weed-b", "rustle", 0.7f),
    ];

    /// <returns>The end of the sky.</returns>
    public static Collider Add(SceneObject root, Transform camera)
    {
        AddRidge(root, camera);
        AddFloor(root);
        var shallows = AddShallows(root);
        float[] edges = [FirstDune - ShallowRoom, .. shallows, LastDune + ShallowRoom];
        for (var i = 1; i < edges.Length; i++)
            root.Add("Dunes", at: (edges[i - 1] + ShallowRoom, 0), new RandomGeneration
            {
                _templates = [.. _finds.Select(find => new Template($"Dune with {find.Drawing}", () => MakeDune(find)))],
                _distance = edges[i] - edges[i - 1] - 2 * ShallowRoom,
                _intervalMinMax = (12, 19),
                _verticalOffsetMinMax = 0.25f,
            });
        return AddEnd(root, "Ceiling", SeaScene.Ceiling + 0.5f);
    }

    /// <summary>Hills far behind the boats, in the colour of the water.</summary>
    private static void AddRidge(SceneObject root, Transform camera) =>
        root.Add(Strip("sea-ridge", SeaScene.Length * (1 - RidgeShare), SeaOrders.Ridge), at: (0, RidgeMiddle))
            .Add(new LinkPositionParallax { target = camera, xValue = RidgeShare, yValue = 0 });

    /// <summary>A drawing again and again along the way, beginning well before it.</summary>
    private static SceneObject Strip(string drawing, float length, int order)
    {
        var picture = Content.Art(drawing);
        var (width, height) = (picture.Shape.Width, picture.Shape.Height);
        var times = MathF.Ceiling(length / width) + 4;
        var strip = new SceneObject(drawing);
        strip.Add("Picture", at: (width * (times / 2 - 2), 0),
            new SpriteRenderer { Sprite = picture, Mode = SpriteMode.Tiled, Size = (width * times, height), Order = order });
        return strip;
    }

    private static void AddFloor(SceneObject root)
    {
        root.Add(Strip("sand-floor", SeaScene.Length, SeaOrders.Floor), at: (0, SeaScene.Floor - SandMiddle));
        AddEnd(root, "Bottom", SeaScene.Floor - 0.5f);
    }

    private static Collider AddEnd(SceneObject root, string name, float height)
    {
        var end = new BoxCollider { Size = (SeaScene.Length + 80, 1) };
        root.Add(name, at: (SeaScene.Length / 2, height), end);
        return end;
    }

    /// <returns>Where they are.</returns>
    private static float[] AddShallows(SceneObject root)
    {
        var places = new float[Shallows];
        for (var i = 0; i < Shallows; i++)
        {
            string[] sands = [.. _sands];
            Chance.Shuffle(sands);
            places[i] = SeaScene.Length * (i + 1) / (Shallows + 1) + Chance.Range(-40f, 40);
            root.Add(Shallow.Make(sands), at: (places[i], SeaScene.Floor));
        }
        return places;
    }

    private static SceneObject MakeDune((string Drawing, string Sound, float Size) find)
    {
        var sand = Content.Art(Chance.Pick(_sands));
        var dune = new SceneObject("Dune", new ObjectView { disableChildren = true, width = -5 });
        dune.Add("Sand", at: (0, DuneTop - sand.Shape.Top), new SpriteRenderer { Sprite = sand, FlipX = Chance.Half(), Order = SeaOrders.Dunes });
        dune.Add(SeaFinds.Make(find.Drawing, find.Sound, find.Size), at: (0, DuneTop - 0.15f));
        return dune;
    }
}
