/*
 * Gives each view its life: AddView places the backdrop, starts the looping clip that bears the
 * view's name, and hangs a touch reaction on the parts that _reactions lists for it. The clips are
 * static data built from time keys, and Fall and Flutter compute such keys for movements that
 * differ only in a number or two. The scene calls AddView for each cooking room, so a room's view
 * name has to match a clip in _loops.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>What moves in the views by itself, and what answers a touch.</summary>
internal static class CafeBackdropAnimations
{
    /// <summary>
    /// Seconds a flake needs for the whole height, and also the length of the view-snow loop. Fall
    /// relies on the two being equal: only then does a flake end the loop where it began it.
    /// </summary>
    private const float FallTime = 9;

    /// <summary>How far snowflakes fall, from the sky to behind the counter.</summary>
    private const float FallHeight = 5;

    /// <summary>Clips that loop in the views. Each has the name of its view.</summary>
    private static readonly Clip[] _loops =
    [
        new("view-beach", 6,
            Turn("gull-wing", ToAndFro(6, 8, -12, 18)),
            Lift("gull", (0, 0), (1.5f, 0.12f), (3, 0), (4.5f, -0.1f), (6, 0)),
            Turn("boat", (0, -2), (1.5f, 2), (3, -2), (4.5f, 2), (6, -2))) { Loops = true },
        new("view-cottage", 6,
            Lift("smoke-1", (0, 0), (3, 0.06f), (6, 0)),
            Lift("smoke-2", (0, 0), (3, 0.14f), (6, 0)),
            Move("smoke-3", (0, 0), (3, 0.12f, 0.2f), (6, 0)),
            Turn("sunflower", (0, -2), (3, 2), (6, -2))) { Loops = true },
        new("view-snow", FallTime,
            Fall("flake-1", 0.1f), Fall("flake-2", 0.5f), Fall("flake-3", 0.8f),
            Fall("flake-4", 0.3f), Fall("flake-5", 0.65f), Fall("flake-6", 0.95f)) { Loops = true },
        new("view-garden", 12,
            Turn("washing-1", ToAndFro(12, 4, -3, 3)),
            Turn("washing-2", ToAndFro(12, 5, 3, -3)),
            Turn("washing-3", ToAndFro(12, 4, 3, -3)),
            Turn("washing-4", ToAndFro(12, 5, -3, 3))) { Loops = true },
    ];

    /// <summary>The sun sleeps in until it is woken.</summary>
    private static readonly Clip _yawn = new("yawn", 2.2f,
        Show("lids", (0, "half"), (0.3f, "open"), (1.6f, "half"), (2, "shut")),
        Show("mouth", (0.2f, "yawn"), (1.3f, "smile")),
        Turn("sun-rays", (0, 0), (1.1f, -30), (2.2f, 0)),
        Clip.Scale(Middle, (0, 1), (0.4f, 1.08f), (1.2f, 1.05f), (2, 1)));

    /// <summary>The penguin slides over the pond on its tummy, and back.</summary>
    private static readonly Clip _slide = new("slide", 2.2f,
        Clip.Move(Middle, (0, 0, 0), (0.15f, -0.12f, 0), (0.9f, 1, 0), (1.1f, 1.04f, 0), (1.85f, -0.08f, 0), (2.1f, 0, 0)),
        Clip.Scale(Middle, (0, 1, 1), (0.15f, 0.92f, 1.06f), (0.4f, 1.08f, 0.95f), (0.95f, 1, 1), (1.1f, -1, 1), (1.8f, -1.06f, 0.96f),
            (1.95f, -1, 1), (2.1f, 1, 1)),
        Turn("penguin-wing", ToAndFro(1.8f, 5, 0, 30, at: 0.1f)));

    /// <summary>Greets by lifting its hat.</summary>
    private static readonly Clip _liftsHat = new("lifts-hat", 1.5f,
        Clip.Scale(Whole, (0, 1, 1), (0.12f, 1.05f, 0.92f), (0.3f, 0.97f, 1.05f), (0.5f, 1, 1), (0.86f, 1.04f, 0.95f), (1.1f, 1, 1)),
        Turn(Whole, (0, 0), (0.3f, 4), (0.7f, -4), (1, 3), (1.3f, 0)),
        Lift("snowman-hat", (0, 0), (0.12f, -0.05f), (0.45f, 0.75f), (0.8f, 0), (0.92f, 0.12f), (1.04f, 0)),
        Turn("snowman-hat", (0.12f, 0), (0.8f, 360)));

    /// <summary>
    /// What answers a touch, by view and part. It has to stay below _yawn, _slide and _liftsHat,
    /// because static fields are set in the order they are written, and a clip declared further
    /// down would still be null here.
    /// </summary>
    private static readonly (string View, string Part, Clip Movement, string Sound)[] _reactions =
    [
        ("view-beach", "kite", Movements.Wobble, "swish"),
        ("view-beach", "ball", Movements.Hop, "boing"),
        ("view-beach", "crab", Movements.Hop, "pop-small"),
        ("view-cottage", "cat", Movements.Squash, "pop-small"),
        ("view-cottage", "hen", Movements.Hop, "chirp"),
        ("view-cottage", "sunflower-head", Movements.Wobble, "rustle"),
        ("view-garden", "sun", _yawn, "sparkle"),
        ("view-garden", "bird", Flutter((-0.7f, 0.25f)), "chirp"),
        ("view-snow", "penguin", _slide, "hop"),
        ("view-snow", "snowman", _liftsHat, "knock"),
        ("view-snow", "robin", Flutter((-0.25f, 0.65f)), "chirp"),
    ];

    public static Figure AddView(this SceneObject root, string name)
    {
        var view = root.AddBackdrop(name);
        // Single throws unless exactly one loop has this name, so a view without a loop, or with
        // two, stops the building of the scene.
        view.SceneObject.Add(new ClipPlayer { First = _loops.Single(loop => loop.Name == name) });
        // A view without entries simply gets no reactions. The same clip serves as the answer to a
        // touch and as the idle movement.
        foreach (var (_, part, movement, sound) in _reactions.Where(thing => thing.View == name))
            view.Part(part).WithTouchReaction(movement, sound, idle: movement);
        return view;
    }

    /// <param name="begun">The share of the way that lies behind it at first.</param>
    private static ClipItem Fall(string flake, float begun)
    {
        // Time at which the flake lands. With begun 0.1 it starts at -0.5 and lands at 9 * 0.9 =
        // 8.1 s; at 8.11 s it is back at the top, and by 9 s it has fallen to -0.5 again, where
        // the loop starts over. Begun has to lie between 0 and 1: at 0 the jump to the top would
        // come at 9.01 s, after the loop's end.
        var ground = FallTime * (1 - begun);
        return Lift(flake,
            Key.Linear(0, -FallHeight * begun), Key.Linear(ground, -FallHeight),
            Key.Linear(ground + 0.01f, 0), Key.Linear(FallTime, -FallHeight * begun));
    }

    /// <summary>The bird flies off, and comes back to the same twig.</summary>
    private static Clip Flutter(Vector2 way) => new("flutter", 1.5f,
        Clip.Move(Middle, (0, 0, 0), (0.1f, 0, -0.05f), (0.45f, way.X, way.Y), (0.85f, way.X * 0.9f, way.Y * 0.8f), (1.3f, 0, 0)),
        Clip.Scale(Middle, [(0, 1, 1), .. ToAndFro(1.1f, 6, (1, 1), (1.05f, 0.88f), at: 0.1f), (1.36f, 1.06f, 0.92f), (1.5f, 1, 1)]),
        Turn("bird-wing", ToAndFro(1.2f, 6, 0, -50, at: 0.1f)));
}
