using Playhouse.Gameplay;
using static Playhouse.Games.Boats.LandmarkAnswers;

namespace Playhouse.Games.Boats;

/// <summary>Lets what stands on coasts and islands move with the wind and answer a touch: houses, trees, animals, lamps.</summary>
internal static class Landmarks
{
    private const string Lights = "lights";
    private const string Still = "still";

    /// <summary>The parts of drawings that answer. A star stands for any ending.</summary>
    private static readonly (string Parts, Func<string, Clip> Answer, string Sound)[] _all =
    [
        ("lighthouse", Greets, "horn"), ("cottage", Greets, "knock"), ("hut*", Greets, "knock"),
        ("tent", Greets, "knock"), ("net", Falls, "rustle"), ("fish", Squashes, "whirl-giggle"),
        ("tree-house", Opens, "boathouse-door"),
        ("crown", Rustles, "rustle"), ("palm*", Rustles, "rustle"), ("cactus", Rustles, "boing"),
        ("volcano", Greets, "dragon-purr"), ("mountain", Greets, "water"), ("tower", Greets, "magic"), ("islet", Greets, "sparkle"),
        ("dinosaur", Greets, "dino-hello"), ("landmark", Greets, "parrot-squawk"),
        ("castle", Greets, "sand-pat"), ("ball", Bounces, "boing"),
        ("sails", Spins, "swish"), ("swing", Wobbles, "rope-creak"), ("parasol", Wobbles, "boing"),
        ("flag*", Flutters, "sail-flap"), ("washing", Wobbles, "sail-flap"), ("laundry", Wobbles, "sail-flap"),
        ("kite", Wobbles, "kite-flap"), ("lantern*", Wobbles, "lantern-creak"), ("boat", Wobbles, "ship-bell"),
        ("fall", Falls, "water"), ("waterfall", Falls, "water"), ("cloud", Squashes, "rustle"),
        ("sun", Squashes, "sparkle"), ("star", Spins, "star-chime"), ("crystals", Squashes, "sparkle"),
        ("light", Squashes, "horn"),
        ("tools", Wobbles, "planks-knock"), ("blueprint", Wobbles, "rustle"), ("tins", Bounces, "stall-bell"),
        ("seal*", Bounces, "seal-bark"), ("gull*", Bounces, "gull-cry"), ("heron", Wobbles, "gull-cry-b"),
        ("chick", Bounces, "chirp"), ("marshal", Bounces, "chirp"), ("egg", Wobbles, "dino-chirp"), ("goat", Bounces, "goat-bleat"),
        ("turtle", Greets, "turtle-yawn"), ("head", Yawns, "turtle-yawn"),
    ];

    /// <inheritdoc cref="Enliven(SceneObject, AnimatorMachine)"/>
    public static SceneObject Enliven(this SceneObject scenery, Clip life) =>
        scenery.Enliven(new AnimatorMachine { States = [new(life.Name, life)] });

    /// <summary>
    /// Moves a drawing all the time, and makes its parts and windows answer: a touch on its part "cottage" lights its lamp
    /// "lights-cottage". One animator does both, the answers over the life, for a clip doesn't reach into parts that have their own.
    /// </summary>
    public static SceneObject Enliven(this SceneObject scenery, AnimatorMachine life)
    {
        var animator = new Animator();
        var answers = new List<MachineLayer>();
        foreach (var child in scenery.Transform.Children)
        {
            var part = child.SceneObject;
            if (Array.Find(_all, landmark => IsNamed(part.Name, landmark.Parts)) is not { Parts: not null } found)
                continue;
            answers.Add(new(part.Name, Still, new(part.Name, found.Answer(part.Name)) { Transitions = [new(Still) { Blend = 0.4f }] }));
            part.Add(new CornerTouchFilter());
            part.Add(new TouchReaction
            {
                _sound = Content.Sound(found.Sound),
                _reaction = () => animator.PlayFrom(part.Name, 0, blend: 0.06f),
            });
        }
        animator.Machine = new AnimatorMachine
        {
            Parameters = life.Parameters,
            States = life.States,
            FromAny = life.FromAny,
            Above = [.. life.Above, .. answers],
        };
        scenery.Add(animator);
        if (scenery.Child(Lights) is { } lights)
            foreach (var lamp in LampsOf(lights))
                Wire(scenery, lamp);
        return scenery;
    }

    private static bool IsNamed(string name, string parts) =>
        parts.EndsWith('*') ? name.StartsWith(parts[..^1], StringComparison.Ordinal) : name == parts;

    private static SceneObject[] LampsOf(SceneObject lights)
    {
        var children = lights.Transform.Children.Select(static child => child.SceneObject);
        SceneObject[] lamps = [.. children.Where(static child => child.Name.StartsWith(Lights, StringComparison.Ordinal))];
        return lamps is [] ? [lights] : lamps;
    }

    private static void Wire(SceneObject scenery, SceneObject lamp)
    {
        var shine = lamp.Add(new Lamp());
        if (lamp.Name.Length > Lights.Length && scenery.Child(lamp.Name[(Lights.Length + 1)..])?.Get<TouchReaction>() is { } owner)
        {
            owner._reaction += shine.Shine;
            GoAlong(lamp, owner.SceneObject);
        }
        else
            lamp.Add(new TouchReaction { _sound = Content.Sound("knock"), _reaction = shine.Flicker })
                .SceneObject.Add(new CornerTouchFilter());
    }

    /// <summary>
    /// Hangs the lamp on a joint of its owner's name, in its owner's place: clips move all parts of a name. On the owner itself it would no
    /// longer be switched with the other lights.
    /// </summary>
    private static void GoAlong(SceneObject lamp, SceneObject owner)
    {
        var joint = lamp.Transform.Parent!.SceneObject.Add(owner.Name);
        joint.Transform.Position = owner.Transform.Position;
        lamp.SetParent(joint, Keep.World);
    }
}
