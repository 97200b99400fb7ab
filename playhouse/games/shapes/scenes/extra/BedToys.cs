using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Who lives in the bed into which shapes fall: a pillow that snores, an owl who stays up late, and a string of lamps.</summary>
internal static class BedToys
{
    private static readonly Clip _owlFlaps = new("flaps", 1.5f,
        Clip.Turn("wing-left", Clip.ToAndFro(0.9f, 3, from: 0, to: -40)),
        Clip.Turn("wing-right", Clip.ToAndFro(0.9f, 3, from: 0, to: 40)),
        Clip.Lift("owl", (0, 0), (0.15f, 0.12f), (0.35f, 0), (0.5f, 0.08f), (0.65f, 0)),
        Clip.Lift("cap", (0, 0), (0.2f, 0.55f), (0.45f, 0), (0.55f, 0.1f), (0.65f, 0)),
        Clip.Turn("cap", (0, 0), (0.2f, 12), (0.45f, 0)),
        Clip.Turn("bobble", (0, 0), (0.2f, 40), (0.5f, -25), (0.8f, 14), (1.1f, -6), (1.5f, 0)),
        Clip.Show("eyes", (0, "open"), (0.9f, "closed"), (1.04f, "open")));

    private static readonly Clip _owlBlinks = new("blinks", 1.8f,
        Clip.Turn("bobble", (0, 0), (0.4f, 16), (0.9f, -12), (1.4f, 6), (1.8f, 0)),
        Clip.Show("eyes", (0, "open"), (0.5f, "closed"), (0.64f, "open"), (0.85f, "closed"), (0.99f, "open")));

    /// <summary>Played when somebody has landed on it.</summary>
    private static readonly Clip _pillowWakes = new("wakes", 1.8f,
        Clip.Stretch("pillow", (0, 1), (0.1f, 0.68f), (0.28f, 1.18f), (0.44f, 0.92f), (0.6f, 1.04f), (0.75f, 1)),
        Clip.Show("eyes", (0, "open"), (0.9f, "closed"), (1.02f, "open"), (1.6f, "closed")),
        Clip.Show("mouth", (0, "open"), (1.3f, "sleep")));

    private static readonly Clip _pillowSnores = new("snores", 3,
        Clip.Stretch("pillow", (0, 1), (1.3f, 1.06f), (2.4f, 0.98f), (3, 1)),
        Clip.Scale("mouth.sleep", (0, 1), (1.3f, 1.5f), (2.4f, 0.7f), (3, 1)));

    /// <summary>Every other lamp of the string.</summary>
    private static readonly Clip _lampsGlow = new("glow", 5,
        Clip.Fade("glow-1", Clip.ToAndFro(5, 1, from: 1, to: 0.25f)),
        Clip.Fade("glow-2", Clip.ToAndFro(5, 1, from: 0.25f, to: 1)))
    { Loops = true };

    public static void AddBedToys(this SceneObject root, ExtraGameField field, Figure backdrop)
    {
        backdrop.SceneObject.Add(new ClipPlayer { First = _lampsGlow });
        root.AddToy("night-owl", (8.67f, -2.3f), _owlFlaps, "chirp", _owlBlinks, scale: 0.9f);
        var pillow = root.AddToy("sleepy-pillow", (-7.8f, -4.45f), _pillowWakes, "boing", _pillowSnores);
        pillow.Get<TouchReaction>()!._idleInterval = 1;
        field._landed.Add(_ => pillow.Get<ClipPlayer>()!.Play(_pillowWakes));
    }
}
