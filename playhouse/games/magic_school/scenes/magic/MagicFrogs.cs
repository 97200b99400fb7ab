/*
 * Builds five frogs that sit, hop along paths and leap away when tapped. Make walks the table, and
 * Frog tints and dresses the shared drawing, sets it on a spot with a shadow and gives both to a
 * MenuTouchableFrog. Machine makes the states for one frog, Sit and Hop taking turns until a tap
 * brings Leap. Clips drive the component as well, for _hop and _leap call its methods at set
 * times.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Frogs, each of them somebody, that hop about the floor.</summary>
internal static class MagicFrogs
{
    private const float Size = 0.74f;

    /// <summary>Each hops about its place, on a piece of the floor that it has for itself.</summary>
    private static readonly (string Hat, string Skin, Vector2 Place, float Pause)[] _frogs =
    [
        ("crown", "#8ccf5a", (-7.6f, -3.7f), 1.3f),
        ("flower", "#5fd0b0", (-3.8f, -3.4f), 0.9f),
        ("wizard", "#ffcf4a", (0.1f, -3.7f), 1.6f),
        ("bow", "#9fd86a", (3.9f, -3.4f), 1.1f),
        ("glasses", "#b79bf0", (7.7f, -3.7f), 1.4f),
    ];

    /// <summary>
    /// Offsets from a frog's own place, up to 1.6 to the right, 1.5 to the left and 1.1 up or down.
    /// The frogs stand at least 3.8 apart, so two neighbours that lean toward each other still have
    /// 0.7 between them. Wider paths or closer places use that up.
    /// </summary>
    private static readonly Vector2[][] _paths =
    [
        [(-1.5f, 0.9f), (-0.3f, 0.1f), (0.9f, -1), (1.6f, 0.1f), (0.4f, 1)],
        [(1.4f, -1), (0.1f, -0.3f), (-1.3f, -0.9f), (-1.5f, 0.6f), (0, 1.1f)],
        [(0, -0.2f), (1.5f, 0.8f), (0.4f, -1.1f), (-1.3f, -0.5f), (-0.9f, 0.9f)],
    ];

    /// <summary>It crouches, is in the air from a fifth to two thirds of the time, and lands.</summary>
    private static readonly Curve _jump = new((0, 0), (0.18f, 0), (0.64f, 1), (1, 1));

    /// <summary>
    /// The call at 0 starts the component's part of the hop, while the clip lifts and squashes the
    /// figure. The lift from 0.18 to 0.62 and the change of legs at 0.19 and 0.61 go with _jump,
    /// which is flat until 0.18 and complete at 0.64. Move one of these times alone, and the frog
    /// slides while it sits. The call is given its frog, so all frogs can share the clip.
    /// </summary>
    private static readonly Clip _hop = new("hop", 1,
        Clip.Call<MenuTouchableFrog>(0, frog => frog.StartAnimation()),
        Clip.Lift("frog", Key.Corner(0.18f, 0), (0.4f, 1.7f), Key.Corner(0.62f, 0)),
        Clip.Stretch("frog",
            (0, 1), (0.15f, 0.76f), (0.26f, 1.2f), (0.44f, 1.02f), (0.6f, 1.1f), (0.68f, 0.74f), (0.82f, 1.08f), (0.92f, 0.98f), (1, 1)),
        Clip.Turn("skin-arm-left", (0.15f, 0), (0.3f, -95), (0.5f, -70), (0.64f, 0)),
        Clip.Turn("skin-arm-right", (0.15f, 0), (0.3f, 95), (0.5f, 70), (0.64f, 0)),
        Clip.Scale("shadow", (0.18f, 1), (0.4f, 0.62f), (0.62f, 1)),
        Clip.Scale("throat", (0, 0)),
        Clip.Show("mouth", (0.18f, "open"), (0.66f, "smile")),
        Clip.Show("legs", (0.19f, "leap"), (0.61f, "sit")));

    /// <summary>
    /// It crouches for a third of a second, then stretches, and its shadow is gone by 0.6. The clip
    /// has no lift of its own; JumpOnTap is called at its start. The last call, at 2, sits on the
    /// very end of the clip, so a change of length has to move it too.
    /// </summary>
    private static readonly Clip _leap = new("leap", 2,
        Clip.Call<MenuTouchableFrog>(0, frog => frog.JumpOnTap()),
        Clip.Stretch("frog", (0, 0.86f), (0.12f, 0.62f), (0.34f, 0.66f), (0.52f, 1.3f), (1, 1.12f), (2, 1.1f)),
        Clip.Turn("skin-arm-left", (0.34f, 0), (0.5f, -150), (0.7f, -120), (0.9f, -150), (1.1f, -120), (1.3f, -150)),
        Clip.Turn("skin-arm-right", (0.34f, 0), (0.5f, 150), (0.7f, 120), (0.9f, 150), (1.1f, 120), (1.3f, 150)),
        Clip.Scale("eye*", (0, 1.15f), (0.12f, 1.2f)),
        Clip.Scale("shadow", (0, 1), (0.36f, 1), (0.6f, 0)),
        Clip.Scale("throat", (0, 0)),
        Clip.Show("mouth", (0, "o"), (0.36f, "open")),
        Clip.Show("legs", (0.38f, "leap")),
        Clip.Call<MenuTouchableFrog>(2, frog => frog.DisableAnimator()))
    { StaysAtEnd = true, SkipsBlend = true };

    public static SceneObject Make()
    {
        var frogs = new SceneObject("Frogs");
        foreach (var (hat, skin, place, pause) in _frogs)
            frogs.Add(Frog(hat, Color.Parse(skin), pause), at: place);
        return frogs;
    }

    /// <summary>
    /// Shadow and figure lie side by side in the spot. The hop lifts the figure alone and leaves
    /// the shadow on the floor, while the leave state scales "Spot" and so takes both. The paths
    /// hang from the outer object and do not move with the spot.
    /// </summary>
    private static SceneObject Frog(string hat, Color skin, float rest)
    {
        var figure = Content.Figure("magic_school/frog", Size).Tinted(skin);
        figure.Name = "frog";
        figure.Get<Figure>()!.Show($"hat.{hat}");
        var group = new SortingGroup();
        var spot = new SceneObject("Spot", group,
            new SceneObject("shadow", new SpriteRenderer { Sprite = Content.Art("magic_school/floor-shadow") }), figure);

        var thing = new SceneObject($"Frog {hat}", spot);
        // The circle sits on the figure, so it goes up with it in a hop, and a frog in the air can
        // be tapped where it is seen.
        var touch = figure.Add(new CircleCollider { Radius = 1.35f, Offset = (0, 1.1f) });
        var frog = thing.Add(new MenuTouchableFrog
        {
            _frog = spot,
            _collider = touch,
            _sortingGroup = group,
            _animator = thing.Add(new Animator(Machine(rest))),
            _pathLines = [.. _paths.Select(path => thing.AddPath(path))],
            _jumpAnimationCurve = _jump,
            _tapPositionY = 9.5f,
            _disableCallDelay = MagicFigures.LeaveDelay,
        });
        frog._tapped.Add(() => MagicSounds.Play(MagicSounds.FrogLeap));
        figure.Answers(frog.OnTapAction);
        return thing;
    }

    /// <summary>
    /// Made anew for each frog because the rest differs, though _hop and _leap are shared. The
    /// crown's frog rests 1.3 seconds and hops for 1, so it sets off about every 2.3. The rest
    /// should not be under 0.85, where the throat's last key lies; the shortest in the table is
    /// 0.9.
    /// </summary>
    private static AnimatorMachine Machine(float rest) => new()
    {
        Parameters = [Parameter.Trigger(MenuTouchableObject.Tap)],
        States =
        [
            new("Sit", Sit(rest)) { Transitions = [new("Hop")] },
            new("Hop", _hop) { Transitions = [new("Sit")] },
            new("Leap", _leap),
            MagicFigures.Goes("Spot"),
        ],
        FromAny = [new("Leap", MenuTouchableObject.Tap) { Blend = 0 }],
    };

    /// <summary>It breathes, blinks and croaks.</summary>
    private static Clip Sit(float seconds) => new("sit", seconds,
        Clip.Stretch("frog", Clip.ToAndFro(seconds, 1, 1, 1.05f)),
        Clip.Scale("throat", (0.1f, 0), (0.3f, 1.15f), (0.45f, 0.7f), (0.6f, 1.2f), (0.85f, 0)),
        Clip.Call(0.15f, Chirrup),
        Clip.Show("lids", (0.12f, "closed"), (0.24f, "open")),
        Clip.Show("mouth", (0, "smile")),
        Clip.Show("legs", (0, "sit")));

    /// <summary>
    /// Sit calls it in every rest, but a sound comes only from a share under 0.4. The throat swells
    /// either way, so some croaks are seen and not heard.
    /// </summary>
    private static void Chirrup()
    {
        if (Chance.Share() < 0.4f)
            MagicSounds.Play(MagicSounds.FrogChirrup, 0.4f);
    }
}
