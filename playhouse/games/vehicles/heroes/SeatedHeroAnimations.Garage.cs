/*
 * Builds his reactions in the garage as clips of timed keys, once, when the object is constructed.
 * Both builder.Act and builder.Loop put the seat's arm items before the lines given here, so a
 * movement without arm lines, such as FollowEnter, leaves the arms where the vehicle has them. A
 * track with a lone key at 0 keeps that value throughout. In Coloring, the tracks of head, ears
 * and gaze end on the values they began with, so that the loop closes without a jump. FollowInside
 * has no Gaze line, which leaves the pupils to HeroStalkingEyes.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Vehicles.SeatedClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Vehicles;

// What he thinks of paint, stickers and taps.
public sealed partial class SeatedHeroAnimations
{
    /// <summary>He has seen something, and leans out after it.</summary>
    public Clip FollowEnter { get; } = builder.Act("follow-enter", 2,
    [
        Turn("body", (0, 0), (0.25f, -10), (2, -10)),
        Scale("head", (0, 1), (0.25f, 1.1f), (2, 1.1f)),
        Turn("head", (0, 0), (0.3f, 8), (0.9f, 8), (1.3f, -14), (2, -14)),
        .. Ears((0, 0), (0.2f, -14), (2, -14)),
        Scale("eye*", (0, 1.15f)),
        Gaze((0, 0, 0), (0.25f, -1.4f, 0.4f), (0.8f, -1.4f, 0.4f), (1.3f, 1.4f, 0.4f), (2, 1.4f, 0.4f)),
    ]);

    /// <summary>He beams, with his paws on his cheeks.</summary>
    public Clip Smile { get; } = builder.Act("smile", 1.6f,
    [
        Turn("head", (0, 0), (0.25f, 12), (0.65f, -10), (1.05f, 12), (1.6f, 0)),
        Turn("arm-left", (0, -118)), Turn("arm-right", (0, 118)), Scale("arm*", (0, 0.8f, 0.72f)),
        Lids((0, "closed")),
        Mouth((0, "open")),
    ]);

    /// <summary>
    /// Sudden at first, then slow: body, head, ears and eyes peak at 0.15 seconds, the arms at 0.2,
    /// and all sink a little until 1.5 without coming back to rest. The right arm starts at 60 and
    /// gains only 32 degrees where the left one gains 92, yet both arrive equally high.
    /// </summary>
    public Clip Wow { get; } = builder.Act("wow", 1.5f,
    [
        Stretch("body", (0, 1), (0.15f, 1.1f), (1.5f, 1.05f)),
        Lift("head", (0, 0), (0.15f, 0.025f), (1.5f, 0.01f)),
        Turn("arm-left", (0, 0), (0.2f, -92), (1.5f, -84)), .. Reach("arm-left"),
        Turn("arm-right", (0, 60), (0.2f, 92), (1.5f, 84)), .. Reach("arm-right"),
        .. Ears((0, 0), (0.15f, -16), (1.5f, -10)),
        Scale("eye*", (0, 1), (0.15f, 1.34f), (1.5f, 1.25f)),
        Scale("mouth*", (0, 1.7f)),
        Mouth((0, "o")),
    ]);

    /// <summary>He coughs into his paw twice, in time with the sound.</summary>
    public Clip Cough { get; } = builder.Act("cough", 1.2f,
    [
        Turn("arm-left", (0, 148)), Scale("arm-left", (0, 0.85f)),
        Lift("head", (0, -0.05f), (0.12f, 0), (0.22f, -0.055f), (0.4f, 0), (1.2f, 0)),
        Turn("head", (0, -10), (0.12f, 0), (0.22f, -12), (0.4f, 0), (1.2f, 0)),
        Stretch("body", (0, 0.9f), (0.12f, 1), (0.22f, 0.88f), (0.4f, 1), (1.2f, 1)),
        Lids((0, "closed"), (0.9f, "half")),
        Mouth((0, "open"), (0.5f, "o")),
    ]);

    /// <summary>He sneezes after half a second, in time with the sound.</summary>
    public Clip Sneeze { get; } = builder.Act("sneeze", 1.4f,
    [
        Turn("head", (0, 0), (0.2f, 10), (0.3f, 8), (0.48f, 18), (0.56f, -18), (0.8f, -12), (1.4f, 0)),
        Lift("head", (0, 0), (0.48f, 0.03f), (0.56f, -0.07f), (0.8f, -0.05f), (1.4f, 0)),
        Stretch("body", (0, 1), (0.48f, 1.1f), (0.56f, 0.86f), (0.8f, 0.94f), (1.4f, 1)),
        Turn("arm-left", (0, 0), (0.48f, -60), (0.56f, -110), (1.4f, 0)), Turn("arm-right", (0, 60), (0.48f, 80), (0.56f, 110), (1.4f, 60)),
        .. Ears((0, 0), (0.48f, -10), (0.58f, 60), (1.4f, 0)),
        Lift("hat", (0.5f, 0), (0.66f, 0.12f), (0.85f, 0)),
        Scale("mouth*", (0.4f, 1), (0.56f, 1.6f), (0.9f, 1)),
        Lids((0, "half"), (0.3f, "closed"), (1, null)),
        Mouth((0, "o"), (0.5f, "open"), (0.85f, "o"), (1.1f, null)),
    ]);

    /// <summary>
    /// Both arms have the opposite sign to the one that raises them outwards, so they turn inwards
    /// before him: the left one is at 118 here, but at -118 in Smile. The head swings for 1.2 of
    /// the 1.4 seconds, which leaves a short pause at the end.
    /// </summary>
    public Clip No { get; } = builder.Act("no", 1.4f,
    [
        Turn("head", ToAndFro(1.2f, 3, -11, 11)),
        Turn("arm-left", (0, 118)), Turn("arm-right", (0, -118)),
        Lids((0, "closed")),
        Mouth((0, "sad")),
    ]);

    /// <summary>
    /// Two hops of 0.4 seconds, from 0.1 to 0.5 and on to 0.9, rise to 0.14 and then 0.12 of his
    /// height. The keys on the ground are corners, so that he bounces off it instead of easing to a
    /// halt. Arms and ears have keys at the same 0.3, 0.5 and 0.7, with the arms at 112 degrees in
    /// the air and 70 on landing: if a hop is moved, these must move with it.
    /// </summary>
    public Clip Jump { get; } = builder.Act("jump", 1.1f,
    [
        Lift(Whole, Key.Corner(0.1f, 0), (0.3f, 0.14f), Key.Corner(0.5f, 0), (0.7f, 0.12f), Key.Corner(0.9f, 0), (1.1f, 0)),
        Turn("arm-left", (0, 0), (0.3f, -112), (0.5f, -70), (0.7f, -112), (1.1f, -40)), .. Reach("arm-left"),
        Turn("arm-right", (0, 60), (0.3f, 112), (0.5f, 70), (0.7f, 112), (1.1f, 60)), .. Reach("arm-right"),
        .. Ears((0, 0), (0.3f, 30), (0.5f, -10), (0.7f, 30), (1.1f, 0)),
        Mouth((0, "open")),
    ]);

    /// <summary>
    /// Head turn, head lift and mouth share the count 6 over 1.6 seconds, which keeps them in step;
    /// a change to one needs the same in the others. The right arm has the count 4 in that time and
    /// so beats more slowly. The left arm's positive angle turns it inwards, across his body.
    /// </summary>
    public Clip Laughing { get; } = builder.Act("laughing", 1.6f,
    [
        Turn("body", (0, 8)),
        Turn("head", ToAndFro(1.6f, 6, 12, 19)),
        Lift("head", ToAndFro(1.6f, 6, 0, 0.016f)),
        Turn("arm-left", (0, 92)), Turn("arm-right", ToAndFro(1.6f, 4, 50, 96)),
        Lids((0, "closed")),
        Scale("mouth*", ToAndFro(1.6f, 6, 1.35f, 1.6f)),
        Mouth((0, "open")),
    ]);

    /// <summary>He looks at his vehicle's side, at the tools above, and at the child.</summary>
    public Clip Coloring { get; } = builder.Loop("coloring", 7,
    [
        Stretch("body", ToAndFro(7, 4, 1, 1.025f)),
        Turn("head", (0, 0), (1.2f, 0), (1.6f, -12), (3, -10), (3.4f, 6), (5, 8), (5.4f, 0), (7, 0)),
        Lift("head", (0, 0), (1.2f, 0), (1.6f, -0.02f), (3, -0.02f), (3.4f, 0.02f), (5, 0.02f), (5.4f, 0), (7, 0)),
        .. Ears((0, 0), (3.2f, 0), (3.5f, -12), (5, -12), (5.4f, 0), (6, 0), (6.1f, 14), (6.2f, 0)),
        Gaze(
            (0, 0, 0), (1.2f, 0, 0), (1.4f, 1, -1.3f), (3, 1, -1.3f), (3.2f, -0.3f, 1.3f), (4, 0.9f, 1.3f), (5, 0.9f, 1.3f),
            (5.2f, 0, 0), (7, 0, 0)),
        Lids(
            (1.3f, "closed"), (1.43f, null), (3.1f, "closed"), (3.23f, null), (5.1f, "closed"), (5.23f, null),
            (6.3f, "closed"), (6.43f, null)),
    ]);

    /// <summary>Leaning out, he watches what is carried. <see cref="HeroStalkingEyes"/> moves his pupils.</summary>
    public Clip FollowInside { get; } = builder.Loop("follow-inside", 1.6f,
    [
        Turn("head", ToAndFro(1.6f, 1, -5, 5)),
        Scale("head", (0, 1.08f)),
        Lift("head", ToAndFro(1.6f, 2, 0.01f, 0.025f)),
        .. Ears(ToAndFro(1.6f, 2, -16, -8)),
        Scale("eye*", (0, 1.2f)),
        Mouth((0, "open")),
    ]);

    /// <summary>He turns away, and pushes the thing from him.</summary>
    public Clip DontLike { get; } = builder.Act("dont-like", 1.8f,
    [
        Turn("body", (0, 0), (0.25f, 10), (1.8f, 8)),
        Turn("head", (0, 0), (0.25f, 16), (0.6f, 10), (0.95f, 18), (1.3f, 12), (1.8f, 14)),
        .. Ears((0, 0), (0.25f, 60), (1.8f, 56)),
        Turn("arm-right", (0, 40), (0.25f, 84), (0.6f, 66), (0.95f, 88), (1.3f, 66), (1.8f, 80)), .. Reach("arm-right"),
        Gaze((0, -1.4f, 0)),
        Lids((0, "half"), (0.3f, "closed")),
        Scale("mouth*", (0, 1.4f)),
        Mouth((0, "sad")),
    ]);
}
