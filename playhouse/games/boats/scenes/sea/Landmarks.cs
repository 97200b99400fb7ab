using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>Lets what stands on coasts and islands answer a touch: houses, trees, animals, lamps.</summary>
internal static class Landmarks
{
    private const string Lights = "lights";

    private static readonly Clip _greets = new("greets", 1.2f,
        Stretch(Whole, (0, 1), (0.1f, 0.93f), (0.28f, 1.05f), (0.46f, 0.98f), (0.65f, 1.01f), (0.85f, 1)),
        Turn(Whole, (0, 0), (0.2f, 2.5f), (0.45f, -2), (0.7f, 1), (1, 0)));

    private static readonly Clip _rustles = new("rustles", 1.1f,
        Turn(Whole, (0, 0), (0.12f, 5), (0.34f, -4), (0.56f, 3), (0.8f, -1.5f), (1.1f, 0)),
        Scale(Whole, (0, 1, 1), (0.12f, 1.03f, 0.95f), (0.34f, 0.98f, 1.04f), (0.7f, 1, 1)));

    private static readonly Clip _falls = new("falls", 0.9f,
        Scale(Middle, (0, 1, 1), (0.12f, 1.2f, 0.97f), (0.4f, 0.93f, 1.02f), (0.9f, 1, 1)));

    /// <summary>A flag turns about its pole.</summary>
    private static readonly Clip _flutters = new("flutters", 1.1f,
        Turn(Whole, (0, 0), (0.1f, 20), (0.3f, -16), (0.5f, 11), (0.7f, -7), (0.9f, 3), (1.1f, 0)),
        Scale(Whole, (0, 1, 1), (0.1f, 1.25f, 0.85f), (0.3f, 0.85f, 1.1f), (0.5f, 1.15f, 0.93f), (0.7f, 0.95f, 1.03f), (1.1f, 1, 1)));

    /// <summary>The door opens, and somebody looks out.</summary>
    private static readonly Clip _opens = new("opens", 2.4f,
        Scale("door", (0, 1, 1), (0.25f, 0.16f, 1.04f), (1.9f, 0.16f, 1.04f), (2.2f, 1, 1)),
        Stretch(Whole, (0, 1), (0.1f, 0.95f), (0.25f, 1.03f), (0.45f, 1), (2.2f, 1), (2.28f, 0.98f), (2.4f, 1)));

    private static readonly Clip _yawns = new("yawns", 2.2f,
        Turn(Whole, (0, 0), (0.4f, 16), (1.5f, 16), (2.2f, 0)),
        Scale(Whole, (0, 1, 1), (0.5f, 1.06f, 1.1f), (1.4f, 1.06f, 1.1f), (2, 1, 1)));

    /// <summary>The parts of drawings that answer. A star stands for any ending.</summary>
    private static readonly (string Parts, Clip Movement, string Sound)[] _all =
    [
        ("lighthouse", _greets, "horn"), ("cottage", _greets, "knock"), ("hut*", _greets, "knock"),
        ("tent", _greets, "knock"), ("net", _falls, "rustle"), ("fish", Movements.Squash, "whirl-giggle"),
        ("tree-house", _opens, "boathouse-door"),
        ("crown", _rustles, "rustle"), ("palm*", _rustles, "rustle"), ("cactus", _rustles, "boing"),
        ("volcano", _greets, "dragon-purr"), ("tower", _greets, "magic"), ("islet", _greets, "sparkle"),
        ("dinosaur", _greets, "dino-hello"), ("landmark", _greets, "parrot-squawk"),
        ("castle", _greets, "sand-pat"), ("ball", Movements.Bounce, "boing"),
        ("sails", Movements.Spin, "swish"), ("swing", Movements.Wobble, "rope-creak"), ("parasol", Movements.Wobble, "boing"),
        ("flag*", _flutters, "sail-flap"), ("washing", Movements.Wobble, "sail-flap"), ("laundry", Movements.Wobble, "sail-flap"),
        ("kite", Movements.Wobble, "kite-flap"), ("lantern*", Movements.Wobble, "lantern-creak"), ("boat", Movements.Wobble, "ship-bell"),
        ("fall", _falls, "water"), ("waterfall", _falls, "water"), ("cloud", Movements.Squash, "rustle"),
        ("sun", Movements.Squash, "sparkle"), ("star", Movements.Spin, "star-chime"), ("crystals", Movements.Squash, "sparkle"),
        ("light", Movements.Squash, "horn"),
        ("tools", Movements.Wobble, "planks-knock"), ("blueprint", Movements.Wobble, "rustle"), ("tins", Movements.Bounce, "stall-bell"),
        ("seal*", Movements.Bounce, "seal-bark"), ("gull*", Movements.Bounce, "gull-cry"), ("heron", Movements.Wobble, "gull-cry-b"),
        ("chick", Movements.Bounce, "chirp"), ("egg", Movements.Wobble, "dino-chirp"), ("goat", Movements.Bounce, "goat-bleat"),
        ("turtle", _greets, "turtle-yawn"), ("head", _yawns, "turtle-yawn"),
    ];

    /// <summary>Makes the parts and windows of a drawing answer. A touch on its part "cottage" lights its lamp "lights-cottage".</summary>
    public static SceneObject AnswersTouch(this SceneObject scenery)
    {
        foreach (var child in scenery.Transform.Children)
            if (Array.Find(_all, landmark => IsNamed(child.SceneObject.Name, landmark.Parts)) is { Parts: not null } found)
                child.SceneObject.WithTouchReaction(found.Movement, found.Sound).Add(new CornerTouchFilter());
        if (scenery.Child(Lights) is { } lights)
            foreach (var lamp in LampsOf(lights))
                Wire(scenery, lamp);
        return scenery;
    }

    private static bool IsNamed(string name, string parts) => parts.EndsWith('*') ? name.StartsWith(parts[..^1]) : name == parts;

    private static SceneObject[] LampsOf(SceneObject lights)
    {
        var children = lights.Transform.Children.Select(static child => child.SceneObject);
        SceneObject[] lamps = [.. children.Where(static child => child.Name.StartsWith(Lights))];
        return lamps is [] ? [lights] : lamps;
    }

    private static void Wire(SceneObject scenery, SceneObject lamp)
    {
        var shine = lamp.Add(new Lamp());
        if (lamp.Name.Length > Lights.Length && scenery.Child(lamp.Name[(Lights.Length + 1)..])?.Get<TouchReaction>() is { } owner)
            owner._reaction = shine.Shine;
        else
            lamp.Add(new TouchReaction { _sound = Content.Sound("knock"), _reaction = shine.Shine })
                .SceneObject.Add(new CornerTouchFilter());
    }
}
