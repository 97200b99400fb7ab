/*
 * Builds the raccoon on its broom together with its animations. A base layer keeps flying while a
 * second layer, "Answers", plays a snap, a reel or a cheer over it when CollectItem, Hit or Cheer
 * is triggered, and then falls back to stillness. Make dresses the figure, adds stars and broom,
 * and gives the animator to a HeroAnimatorController, which the snap calls back shortly before it
 * ends. The broom moves by a clip player of its own, outside these layers.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon on its broom: how it flies, snaps at food and reels. Angles are degrees to the left.</summary>
internal static class FlightRaccoon
{
    private const float Size = 0.5f;
    /// <summary>
    /// The middle of the body's swing: at -13 it rocks between -14.5 and -11.5, leaning to the
    /// right.
    /// </summary>
    private const float Lean = -13;
    /// <summary>
    /// The reel finds the stars by this name, and AddStars gives it to them.
    /// </summary>
    private const string Stars = "stars";

    private static readonly SoundItem _bite = HeroVoice.Of(HeroSoundType.Flight_ChewingStart).Sound;

    /// <summary>
    /// All parts make a whole number of swings in the 1.2 seconds, so the loop closes without a
    /// jump. Where both keys of a scale are equal, as for the legs and the right arm, they only
    /// hold a changed shape.
    /// </summary>
    private static readonly Clip _flies = Loop("flies", 1.2f,
    [
        Lift(Whole, ToAndFro(1.2f, 1, -0.012f, 0.012f)),
        Turn("body", ToAndFro(1.2f, 1, Lean - 1.5f, Lean + 1.5f)),
        Turn("head", ToAndFro(1.2f, 1, 9, 6)),
        Turn("ear-left", ToAndFro(1.2f, 4, 10, 22)),
        Turn("ear-right", ToAndFro(1.2f, 4, 24, 12)),
        Turn("tuft*", ToAndFro(1.2f, 3, 8, 20)),
        Turn("tail", ToAndFro(1.2f, 2, 2, 20)),
        Turn("leg-left", ToAndFro(1.2f, 1, -30, -20)),
        Turn("leg-right", ToAndFro(1.2f, 1, -20, -30)),
        Scale("leg*", (0, 0.92f, 0.78f), (1.2f, 0.92f, 0.78f)),
        Turn("arm-left", ToAndFro(1.2f, 2, -36, -54)),
        Turn("arm-right", ToAndFro(1.2f, 1, 24, 22.5f)),
        Scale("arm-right", (0, 1, 1.22f), (1.2f, 1, 1.22f)),
        Gaze((0, 1, 0)),
    ]);

    /// <summary>
    /// The speed parameter of the raccoon's flight does not reach this clip, since the broom plays
    /// it by itself.
    /// </summary>
    private static readonly Clip _broomFlies = new("broom-flies", 1.2f,
        Turn("bristles", ToAndFro(1.2f, 4, -2.5f, 2.5f)),
        Turn("lantern", ToAndFro(1.2f, 1, -24, -8)))
    { Loops = true };

    /// <summary>
    /// The bite sounds at 0.26 seconds, when the head has swung to -6 and is squashed to 0.94. The
    /// callback at 1.1 finds the HeroAnimatorController that Make puts on the same object as the
    /// animator. The head ends at 7 degrees, within the 6 to 9 of the flight, so that going back
    /// hardly shows.
    /// </summary>
    private static readonly Clip _snaps = Act("snaps", 1.15f,
    [
        Turn("head", (0, 6), (0.12f, 14), (0.26f, -6), (0.4f, 8), (0.6f, 2), (0.8f, 8), (1.15f, 7)),
        Scale("head", (0, 1), (0.1f, 1.06f), (0.26f, 1.1f, 0.94f), (0.4f, 1), (1.15f, 1)),
        Scale("eye*", (0, 1), (0.1f, 1.15f), (0.3f, 1)),
        .. Cheeks(0.3f, 1.1f),
        Mouth((0, "open"), (0.28f, "smile")),
        Lids((0, "open"), (0.3f, "happy"), (1.1f, null)),
        Call(0.26f, () => _bite.Play()),
        Call<HeroAnimatorController>(1.1f, raccoon => raccoon.EnableCollectItemAnimation()),
    ]);

    /// <summary>
    /// The stars are switched on at size 0 and off once they have shrunk to 0 again, so they do not
    /// pop. The ears start at 16 and 18, the middles of their swings in flight. The pupils roll
    /// until 1.6 seconds, and right after that the eyes close and the head shakes itself clear.
    /// </summary>
    private static readonly Clip _reels = Act("reels", 2,
    [
        Turn(Middle, (0, 0), (0.14f, 22), (0.4f, -14), (0.7f, 11), (1, -8), (1.3f, 6), (1.6f, -3), (1.9f, 0)),
        Scale(Middle, (0, 1), (0.07f, 0.8f, 1.14f), (0.2f, 1.1f, 0.92f), (0.36f, 1)),
        Turn("head", (0, 6), (0.14f, 24), (0.5f, -8), (0.8f, 20), (1.1f, -6), (1.4f, 16), (1.6f, 6), (1.68f, -6), (1.76f, 14), (1.84f, 0),
            (1.95f, 7)),
        Turn("ear-left", (0, 16), (0.2f, -14), (0.4f, 46), (1.6f, 40), (1.75f, -6), (1.9f, 16)),
        Turn("ear-right", (0, 18), (0.2f, 14), (0.4f, -46), (1.6f, -40), (1.75f, 6), (1.9f, 18)),
        Turn("leg-left", (0, -26), (0.14f, -70), (0.4f, 10), (0.7f, -40), (1.2f, -10), (1.9f, -24)),
        Turn("leg-right", (0, -26), (0.14f, 50), (0.4f, -30), (0.7f, 20), (1.2f, -20), (1.9f, -24)),
        Scale("eye*", (0, 1), (0.1f, 1.2f), (0.4f, 1.08f), (1.6f, 1.08f), (1.8f, 1)),
        Move("pupil-left", Rolls(1)), Move("pupil-right", Rolls(-1)),
        Mouth((0, "o"), (1.6f, "open"), (1.95f, null)),
        Lids((0, "open"), (1.62f, "closed"), (1.82f, "open"), (1.98f, null)),
        Switch(Stars, (0.1f, true), (1.7f, false)),
        Scale(Stars, (0.1f, 0), (0.35f, 1.1f), (0.45f, 1), (1.45f, 1), (1.7f, 0)),
    ]);

    /// <summary>A looping for joy.</summary>
    private static readonly Clip _cheers = Act("cheers", 2.4f,
    [
        Turn(Middle, (0, 0), (0.25f, -14), (1.05f, 368), (1.25f, 354), (1.45f, 360)),
        Lift(Middle, (0, 0), (0.25f, -0.04f), (0.65f, 0.12f), (1.1f, 0), (1.5f, 0), (1.7f, 0.05f), (1.9f, 0), (2.1f, 0.03f), (2.3f, 0)),
        Turn("arm-left", (0, -45), (0.3f, -120), (1.4f, -100), (1.6f, -130), (1.8f, -95), (2, -130), (2.4f, -45)),
        .. Cheeks(0.2f, 2.2f),
        Mouth((0, "open"), (2.3f, null)),
        Lids((0, "happy"), (2.2f, null)),
    ]);

    /// <summary>
    /// Shared by the three answers. "Flies" means the still state of their own layer, not the
    /// flight in the base layer.
    /// </summary>
    private static readonly Transition[] _goesOn = [new("Flies") { Blend = 0.2f }];

    /// <summary>
    /// AnimatorSpeed quickens only the flight in the base layer; the answers keep their own pace.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters =
        [
            Parameter.Float("AnimatorSpeed", 1),
            Parameter.Trigger("CollectItem"),
            Parameter.Trigger("Hit"),
            Parameter.Trigger("Cheer"),
        ],
        States = [new("Flies", _flies) { SpeedParameter = "AnimatorSpeed" }],
        Above =
        [
            new("Answers",
                new("Flies", Movements.Still),
                new("Snaps", _snaps) { Transitions = _goesOn },
                new("Reels", _reels) { Transitions = _goesOn },
                new("Cheers", _cheers) { Transitions = _goesOn })
            {
                // These start from any state, so a hit also breaks into a snap or a cheer. It has
                // the shortest blend, as a blow must be seen at once.
                FromAny =
                [
                    new("Reels", "Hit") { Blend = 0.05f },
                    new("Snaps", "CollectItem") { Blend = 0.06f },
                    new("Cheers", "Cheer") { Blend = 0.1f },
                ],
            },
        ],
    };

    public static SceneObject Make()
    {
        var raccoon = RaccoonDrawing.Make(Size);
        var figure = raccoon.Get<Figure>()!;
        figure.AddFace();
        HeroClothes.DressAlike(figure);
        AddStars(figure);
        var broom = raccoon.Add(Content.Figure($"{FlightRoom.Pack}/flight-broom"), at: (0, -2.12f));
        // The broom is added late but goes first among the raccoon's children, ahead of the parts
        // already there.
        broom.Transform.Index = 0;
        broom.Add(new ClipPlayer { First = _broomFlies });
        // The inner Add runs first, so the animator is already on the raccoon when the controller
        // arrives.
        raccoon.Add(new HeroAnimatorController { _animator = raccoon.Add(new Animator(_machine)) });
        return raccoon;
    }

    /// <summary>They circle over its head.</summary>
    private static void AddStars(Figure raccoon)
    {
        // The stars are seen from 0.1 to 1.7 seconds of the reel, which at 1.1 seconds a round is
        // about one and a half rounds.
        var stars = raccoon.AddProp("head", Stars, at: (284, 76));
        for (var i = 0; i < 5; i++)
            stars.Add($"star-{i}").Add(ReactionProps.Picture("crystal-star"));
        stars.Add(new LevitationOrbit { _radius = (2, 0.5f), _secondsPerRound = 1.1f });
    }

    /// <summary>
    /// Makes the keys for a pupil that circles three times between 0.1 and 1.6 seconds, eight keys
    /// to a round. With way 1 it starts at the right and goes up, so counterclockwise; -1 mirrors
    /// that for the other eye. For i = 2 and way 1 the angle is a quarter round, which gives the
    /// key (0.225, 0, 0.013).
    /// </summary>
    private static Key[] Rolls(int way)
    {
        const int Steps = 24;
        // One key more than steps, so that the last round closes where the first began.
        var keys = new Key[Steps + 1];
        for (var i = 0; i <= Steps; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * 3 * i / Steps);
            // Multiplying before dividing keeps this in floats; i / Steps alone would be 0 up to
            // the last step.
            keys[i] = (0.1f + 1.5f * i / Steps, way * 0.012f * cos, 0.013f * sin);
        }
        return keys;
    }
}
