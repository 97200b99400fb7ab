/*
 * Builds a sand castle with a place on top that takes a dropped thing. A drop there runs the
 * handler in Make, which moves the castle, plays a random fanfare and bursts stars. A touch goes
 * through TouchReaction instead, with a clip of its own.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>Whatever is put on it is its king: the flag goes up, and a fanfare sounds.</summary>
internal static class SandCastle
{
    private static readonly Vector2 _throne = (0, 0.3f);

    private static readonly string[] _fanfares = ["fanfare-a", "fanfare-b", "fanfare-c"];

    /// <summary>
    /// Flag and castle end at 0 and 1, their resting pose, so that nothing stays bent when the clip
    /// is over.
    /// </summary>
    private static readonly Clip _greetsKing = new("greets-king", 1.6f,
        Turn("flag", (0, 0), (0.15f, -30), (0.4f, 24), (0.65f, -20), (0.9f, 15), (1.15f, -8), (1.5f, 0)),
        Stretch(Whole, (0, 1), (0.1f, 0.93f), (0.3f, 1.06f), (0.5f, 0.98f), (0.7f, 1)));

    private static readonly Clip _isPatted = new("is-patted", 1.4f,
        Turn("flag", (0, 0), (0.15f, -26), (0.45f, 20), (0.75f, -12), (1.05f, 7), (1.4f, 0)),
        Stretch(Whole, (0, 1), (0.1f, 0.88f), (0.28f, 1.07f), (0.46f, 0.97f), (0.65f, 1)));

    private static readonly Clip _waves = new("waves", 1.4f,
        Turn("flag", (0, 0), (0.2f, -14), (0.5f, 12), (0.8f, -8), (1.1f, 5), (1.4f, 0)));

    public static SceneObject Make()
    {
        var castle = IslandProp.Make("sand-castle", "front");
        var (moves, fanfares) = (new ClipPlayer(), new IslandSound { clips = [.. _fanfares.Select(Content.Sound)], soundVolume = 1 });
        // First throws if there is no toy of that name, so renaming the teddy breaks the building
        // of the castle.
        var place = new DropToIsland
        {
            _align = true,
            _angle = 0,
            _dropInOrder = IslandProp.Inside,
            _autoFillTemplate = LooseThings.Toys.First(toy => toy.Name == "toy-teddy"),
        };
        castle.Add("King's place", at: _throne, place, new CircleCollider { Radius = 1.1f, IsTrigger = true });
        place._onDrop.Add(() =>
        {
            // A drop can be reported while no island is open. Without this check the castle would
            // then celebrate with nobody there.
            if (Island.opened == null)
                return;
            moves.Play(_greetsKing);
            fanfares.PlayRandomSound();
            castle.BurstStars(place.Transform.Position);
        });
        castle.Add(moves);
        castle.Add(fanfares);
        castle.Add(new TouchReaction { _sound = Content.Sound("sand-pat"), _movement = _isPatted, _idle = _waves });
        return castle;
    }
}
