/*
 * Builds a swing that moves by looping clips alone, without a RideMotor. Make seats three riders
 * on a part that swings, sets a pusher beside them and a flier on top, and gives each an animator
 * for the Ride. The clips for swinging, pushing and cheering share the length Swing, so they stay
 * in step when started together; the steam and the flier keep a time of their own.
 */
using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>Half an eggshell between two palms, in which dinosaurs swing before their volcano.</summary>
internal static class DinoSwing
{
    /// <summary>Seconds of one swing to and fro. It begins as the swing is pushed to the right.</summary>
    private const float Swing = 3;
    private const float Angle = 15;

    /// <summary>Seconds that a puff of steam takes from the crater to where it is gone.</summary>
    private const float Steam = 4;
    private const float SteamHeight = 2.2f;

    /// <summary>
    /// Sways(15) reaches 15 degrees at 0.75 seconds and -15 at 2.25. The seats turn 4 degrees the
    /// other way at the same moments.
    /// </summary>
    private static readonly Clip _swings = new("swings", Swing,
        Turn("swing", Sways(Angle)),
        Turn("seats", Sways(-4)),
        Turn("leaves-left", Sways(3)),
        Turn("leaves-right", Sways(3)))
    { Loops = true };

    /// <summary>Pushes the shell as it comes back.</summary>
    private static readonly Clip _pushes = new("pushes", Swing,
        Turn(Whole, (0, 0), (1.1f, 0), (1.9f, 7), (2.3f, 7), (2.65f, -9), (3, 0)),
        Turn("arm-near", (0, 0), (1.1f, 0), (1.9f, 30), (2.3f, 36), (2.65f, 62), (3, 0)),
        Turn("arm-far", (0, 0), (1.1f, 0), (1.9f, 24), (2.3f, 30), (2.65f, 56), (3, 0)),
        Turn("tail", ToAndFro(3, 2, 0, 9)),
        Turn("crest", ToAndFro(3, 3, 0, -7)),
        Show("mouth", (0.2f, "open"), (1.7f, null)),
        Show("lids", (0.3f, "happy"), (1.5f, null)))
    { Loops = true };

    /// <summary>
    /// Shared by the three riders. The shell's hops peak at 0.75 and 2.3 seconds, close to the
    /// swing's turns at 0.75 and 2.25; the keys are plain seconds, so they have to be moved by hand
    /// if Swing changes.
    /// </summary>
    private static readonly Clip _cheers = new("cheers", Swing,
        Turn("arm-near", (0, 0), (0.4f, 85), (1.2f, 100), (1.7f, 0), (2.1f, 85), (2.6f, 95), (3, 0)),
        Turn("arm-far", (0, 0), (0.4f, 75), (1.2f, 90), (1.7f, 0), (2.1f, 75), (2.6f, 85), (3, 0)),
        Turn("wing-left", ToAndFro(3, 6, 0, -38)),
        Turn("wing-right", ToAndFro(3, 6, 0, 38)),
        Turn("head", ToAndFro(3, 2, 0, 5)),
        Turn("tail", ToAndFro(3, 3, 0, 12)),
        Lift("shell", (0.4f, 0), (0.75f, 0.35f), (1.1f, 0), (2, 0), (2.3f, 0.3f), (2.6f, 0)),
        Show("mouth", (0.2f, "open"), (1.4f, null), (1.8f, "open"), (2.8f, null)),
        Show("lids", (0.3f, "happy"), (1.2f, null), (1.5f, "closed"), (1.63f, null), (2, "happy"), (2.6f, null)))
    { Loops = true };

    private static readonly Clip _flutters = new("flutters", 4,
        Turn("wing-left", ToAndFro(2, 6, 0, 30, at: 0.4f)),
        Turn("wing-right", ToAndFro(2, 6, 0, -30, at: 0.4f)),
        Lift(Whole, (0, 0), (0.5f, 0), (1.2f, 0.35f), (1.9f, 0.25f), (2.5f, 0)),
        Turn("head", (2.6f, 0), (2.8f, 9), (3.2f, 9), (3.4f, -9), (3.8f, 0)),
        Show("beak", (0.5f, "open"), (2.4f, null)),
        Show("lids", (0.6f, "happy"), (2.3f, null), (3.1f, "closed"), (3.23f, null)))
    { Loops = true };

    /// <summary>
    /// The different shares let the puffs vanish one after another, at 0.56, 1.6 and 2.92 seconds.
    /// </summary>
    private static readonly Clip _steams = new("steams", Steam,
    [
        .. Rises("puff-1", risen: 0.86f),
        .. Rises("puff-2", risen: 0.6f),
        .. Rises("puff-3", risen: 0.27f),
        Show("lids", (0.5f, "closed"), (0.65f, null), (1.6f, "happy"), (3, null)),
        Show("mouth", (1.6f, "open"), (3, null)),
    ])
    { Loops = true };

    public static Ride Make()
    {
        var body = new SceneObject("DinoSwing");
        var swing = body.Add(Content.Figure("dino-swing"));
        swing.DarkenAtNight(lit: ["mountain", "beam", "swing"]);
        var drawing = swing.Get<Figure>()!;

        // What is added here is carried along by the swings clip, while the cheers clip moves the
        // rider's own parts.
        var seats = drawing.Part("seats");
        var comp = seats.Add(RideParts.Hero("comp", 0.42f), at: (-0.9f, 2.05f));
        var twin = seats.Add(RideParts.Hero("twin-pink", 0.52f), at: (0.84f, 2.16f));
        // Mirrors the twin. This replaces the whole scale, so the size given to Hero is repeated
        // and the two must change together.
        twin.Transform.Scale = (-0.52f, 0.52f, 1);
        var baby = seats.Add(RideParts.Hero("baby", 0.5f), at: (-0.02f, 2.1f));
        var ovi = drawing.Part("pusher").Add(RideParts.Hero("ovi", 0.4f), at: (-2.45f, 0.2f));
        ovi.Get<Figure>()!.Part("drops").Active = false;
        var flapper = drawing.Part("top").Add(RideParts.Hero("flapper", 0.55f), at: (1.1f, 5.8f));
        return new()
        {
            Body = body,
            Parts =
            [
                (swing.Runs(_swings), 0),
                (ovi.Runs(_pushes), 0),
                (baby.Runs(_cheers), 0.3f),
                (comp.Runs(_cheers), 0.2f),
                (twin.Runs(_cheers), 0.2f),
                (drawing.Part("mountain").Runs(_steams), 0.2f),
                (flapper.Runs(_flutters), 0.3f),
                (body.AddLights("dino-swing-lights"), 0.2f),
            ],
            Seconds = 2 * Swing,
            Sound = Content.Sound("dino-swing"),
            PlayButton = (2.75f, 0.85f),
        };
    }

    /// <summary>Keys of a swing to both sides. They lie around the clip, so that it goes through the middle at full speed.</summary>
    private static Key[] Sways(float angle) =>
        [(-Swing / 4, -angle), (Swing / 4, angle), (Swing * 3 / 4, -angle), (Swing * 5 / 4, angle)];

    /// <param name="risen">The share of its way that it has behind it as drawn.</param>
    private static ClipItem[] Rises(string puff, float risen)
    {
        // For risen = 0.86 the puff is gone at 4 * 0.14 = 0.56 seconds, after climbing the last
        // 2.2 * 0.14 = 0.31. It then jumps to 1.89 below its drawn place while its scale is 0, and
        // is back there at the end, so the loop shows no seam. risen has to stay below 1 and above
        // 0.0025, or the keys no longer follow each other within the clip.
        var gone = Steam * (1 - risen);
        return
        [
            Lift(puff, Key.Linear(0, 0), Key.Stepped(gone, SteamHeight * (1 - risen)), Key.Linear(gone + 0.01f, -SteamHeight * risen),
                (Steam, 0)),
            Scale(puff, (0, 1), (gone, 0), (gone + 0.01f, 0), (Steam, 1)),
        ];
    }
}
