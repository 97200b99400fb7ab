using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>Hands out one thing after the other. They hop now and then, so that somebody takes them.</summary>
internal static class IslandShelf
{
    private static readonly Clip _hops = new("hops", 1.1f,
        Lift("Place*", (0, 0), (0.2f, 0.22f), (0.4f, 0), (0.6f, 0.12f), (0.75f, 0)),
        Turn("Place*", (0, 0), (0.2f, 8), (0.4f, -7), (0.6f, 4), (0.85f, 0)));

    private static readonly Clip _shakes = new("shakes", 0.7f,
        Turn(Whole, (0, 0), (0.08f, 2.5f), (0.22f, -2), (0.38f, 1.2f), (0.55f, 0)),
        Lift("Place*", (0, 0), (0.16f, 0.3f), (0.36f, 0)));

    /// <param name="drawing">With a "front" that hides the lower part of what lies there.</param>
    /// <param name="places">From its middle to the sides. All take their things from one shuffled row.</param>
    public static SceneObject Make(string drawing, string sound, Template[] things, params float[] places)
    {
        var prop = IslandProp.Make(drawing, "front");
        ObjectOnShelf? first = null;
        foreach (var x in places)
        {
            var shelf = new ObjectOnShelf
            {
                _templates = things,
                _onShelfRotation = 0,
                _onShelfOrder = IslandProp.Inside,
                _hiddenOrder = IslandProp.Inside,
                _commonRandomWith = first,
            };
            first ??= shelf;
            prop.Add($"Place {x}", at: (x, 0), shelf);
        }
        prop.Add(new TouchReaction { _sound = Content.Sound(sound), _movement = _shakes, _idle = _hops });
        return prop;
    }
}
