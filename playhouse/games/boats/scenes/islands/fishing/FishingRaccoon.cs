/*
 * Describes how the fishing raccoon sits, moves and sounds, and makes the hero data that
 * FishingHero gets. Every clip is built on the seated pose in _jetty, and _machine turns triggers
 * into clips: a short act returns to Fishes, while Tries goes on until something else is asked
 * for. Clips call FishingHeroSound at set times, so Make must put that component on the same
 * raccoon. A touch skips the triggers and plays a state by its name. The static fields build on
 * each other from top to bottom: pose, clips, machine.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Playhouse.Gameplay.FaceClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The raccoon on the jetty's end, a rod in his paw and his feet over the water.</summary>
internal static class FishingRaccoon
{
    /// <summary>The middle of his drawing, from the middle of the island's water line.</summary>
    public static readonly Vector2 Place = (1.85f, 2.5f);

    /// <summary>The trigger for a full line.</summary>
    public const string Feast = "Feast";

    private const float Size = 0.4f;

    /// <summary>The palm of his paw, from the joint of his arm.</summary>
    private static readonly Vector2 _paw = (0.55f, -1.1f);

    /// <summary>
    /// The pose under all the clips; each names again the parts that it moves in its own way. Keep
    /// this field above them, since they call it while they are being set. Some numbers recur on
    /// purpose: the legs swing once in 1.6 here and four times in 6.4 in "fishes", which is the
    /// same pace. The right arm's 62 degrees is also where "swings" starts and where "caught" ends,
    /// so the rod arm doesn't jump when the clips change.
    /// </summary>
    private static readonly SeatedClipBuilder _jetty = new(
        Turn("arm-right", (0, 62)), Turn("arm-left", (0, -12)),
        Turn("leg-left", ToAndFro(1.6f, 1, -14, 8)), Turn("leg-right", ToAndFro(1.6f, 1, -8, 14)));

    /// <summary>He watches the water, and sometimes looks at the child.</summary>
    private static readonly Clip _fishes = _jetty.Loop("fishes", 6.4f,
    [
        Turn("leg-left", ToAndFro(6.4f, 4, -14, 8)), Turn("leg-right", ToAndFro(6.4f, 4, -8, 14)),
        Stretch("body", ToAndFro(6.4f, 3, 1, 1.025f)),
        Turn("arm-right", ToAndFro(6.4f, 2, 60, 66)),
        Turn("tail", ToAndFro(6.4f, 3, -5, 8)),
        Turn("head", (0, -7), (3.4f, -5), (3.8f, 3), (5.2f, 3), (5.6f, -7), (6.4f, -7)),
        Gaze((0, 0.9f, -0.9f), (3.4f, 0.9f, -0.7f), (3.6f, 0, 0), (5.2f, 0, 0), (5.4f, 0.9f, -0.9f), (6.4f, 0.9f, -0.9f)),
        Lids((1.2f, "closed"), (1.33f, null), (3.5f, "closed"), (3.63f, null), (5.3f, "closed"), (5.43f, null)),
    ]);

    /// <summary>It is heavy: he leans back and pulls.</summary>
    private static readonly Clip _tries = _jetty.Loop("tries", 1,
    [
        Turn("body", ToAndFro(1, 2, 8, 13)),
        Turn("head", ToAndFro(1, 2, 6, 10)),
        Turn("arm-right", ToAndFro(1, 2, 70, 84)), Turn("arm-left", (0, 50)),
        Turn("leg-left", (0, -26)), Turn("leg-right", (0, 26)),
        Lids((0, "closed")),
        Scale("mouth*", (0, 1.3f)),
        Mouth((0, "o")),
        Call<FishingHeroSound>(0, static voice => voice.PlayRandomTrying()),
    ]);

    /// <summary>He pulls up a prize.</summary>
    private static readonly Clip _swings = _jetty.Act("swings", 1,
    [
        Turn("body", (0, 0), (0.2f, -5), (0.6f, 10), (1, 8)),
        Turn("head", (0, 0), (0.6f, 8), (1, 4)),
        Turn("arm-right", (0, 62), (0.2f, 50), (0.6f, 96), (1, 92)),
        .. Ears((0, 0), (0.3f, -12), (1, -8)),
        Gaze((0, 0.9f, 0)),
        Mouth((0, "open")),
        Call<FishingHeroSound>(0, static voice => voice.PlayRandomCaught()),
    ]);

    /// <summary>He follows it with his eyes as it flies over to the boat.</summary>
    private static readonly Clip _caught = _jetty.Act("caught", 0.8f,
    [
        Turn("body", (0, 8), (0.4f, -8), (0.8f, -8)),
        Turn("head", (0, 4), (0.4f, -10), (0.8f, -10)),
        Turn("arm-right", (0, 92), (0.4f, 66), (0.8f, 62)),
        Gaze((0, 1, 0.8f)),
        Scale("eye*", (0, 1.12f)),
        Mouth((0, "open")),
    ]);

    /// <summary>He laughs, and beats the air with his free paw.</summary>
    private static readonly Clip _laughs = _jetty.Act("laughs", 1.6f,
    [
        Lift(Whole, ToAndFro(1.6f, 4, 0, 0.02f)),
        Turn("head", ToAndFro(1.6f, 3, -6, 8)),
        Turn("arm-left", ToAndFro(1.6f, 4, -80, -124)), .. SeatedClipBuilder.Reach("arm-left"),
        Turn("leg-left", ToAndFro(1.6f, 4, -30, 10)), Turn("leg-right", ToAndFro(1.6f, 4, -10, 30)),
        Turn("tail", ToAndFro(1.6f, 4, -8, 14)),
        Lids((0, "closed"), (1.4f, null)),
        Scale("mouth*", (0, 1.4f)),
        Mouth((0, "open")),
        Call<FishingHeroSound>(0, static voice => voice.PlayRandomHappy()),
    ]);

    /// <summary>He throws his hat into the air.</summary>
    private static readonly Clip _throwsHat = _jetty.Act("throws-hat", 1.6f,
    [
        Turn("arm-left", (0, -90), (0.2f, -130), (1.1f, -112), (1.3f, -126), (1.6f, -60)), .. SeatedClipBuilder.Reach("arm-left"),
        Lift("hat", (0.1f, 0), (0.65f, 0.4f), (1.2f, 0.01f), (1.3f, 0)),
        Turn("hat", (0.1f, 0), (1.2f, 360), (1.6f, 360)),
        Turn("leg-left", ToAndFro(1.6f, 3, -30, 10)), Turn("leg-right", ToAndFro(1.6f, 3, -10, 30)),
        Gaze((0, 0, 0.5f), (0.3f, 0, 1.4f), (1.1f, 0, 1.2f), (1.4f, 0, 0)),
        Scale("mouth*", (0, 1.4f)),
        Mouth((0, "open")),
        Call<FishingHeroSound>(0, static voice => voice.PlayRandomHappy()),
    ]);

    /// <summary>The line is full! He hops, and his hat flies twice.</summary>
    private static readonly Clip _cheers = _jetty.Act("cheers", 2.6f,
    [
        Lift(Whole, ToAndFro(2.6f, 6, 0, 0.12f)),
        Turn("head", ToAndFro(2.6f, 5, -9, 9)),
        Turn("arm-left", ToAndFro(2.6f, 6, -100, -140)), .. SeatedClipBuilder.Reach("arm-left"),
        Turn("arm-right", ToAndFro(2.6f, 6, 62, 90)),
        Turn("leg-left", ToAndFro(2.6f, 6, -34, 10)), Turn("leg-right", ToAndFro(2.6f, 6, -10, 34)),
        Turn("tail", ToAndFro(2.6f, 6, -12, 18)),
        Lift("hat", (0.2f, 0), (0.65f, 0.45f), (1.15f, 0), (1.35f, 0), (1.8f, 0.5f), (2.3f, 0)),
        Turn("hat", (0.2f, 0), (1.15f, 360), (1.35f, 360), (2.3f, 720)),
        Lids((0.3f, "closed"), (1.2f, null), (1.5f, "closed"), (2.3f, null)),
        Scale("mouth*", (0, 1.45f)),
        Mouth((0, "open")),
        Call<FishingHeroSound>(0, static voice => voice.PlayRandomHappy()),
    ]);

    /// <summary>An old boot! He stares at it, and then he giggles behind his paw.</summary>
    private static readonly Clip _giggles = _jetty.Act("giggles", 2,
    [
        Stretch("body", (0, 1), (0.15f, 1.05f), (0.6f, 1.03f), (0.75f, 0.97f), (0.95f, 1.02f), (1.15f, 0.97f), (1.35f, 1.02f), (2, 1)),
        Turn("head", (0, 0), (0.15f, -9), (0.65f, -9), (0.85f, 7), (1.05f, 1), (1.25f, 8), (1.45f, 1), (1.65f, 7), (2, 0)),
        Turn("arm-left", (0, -12), (0.15f, -50), (0.65f, -50), (0.85f, -118), (1.7f, -118), (2, -12)),
        .. SeatedClipBuilder.Reach("arm-left"),
        Turn("leg-left", (0.7f, 0), (0.9f, -30), (1.1f, 6), (1.3f, -30), (1.5f, 6), (2, 0)),
        Turn("leg-right", (0.7f, 0), (0.9f, 6), (1.1f, 30), (1.3f, 6), (1.5f, 30), (2, 0)),
        .. Ears((0, 0), (0.15f, -14), (0.65f, -14), (0.85f, 0)),
        Gaze((0, 1, -0.2f)),
        Scale("eye*", (0, 1), (0.15f, 1.18f), (0.65f, 1.18f), (0.75f, 1)),
        Lids((0, null), (0.75f, "closed"), (1.8f, null)),
        Mouth((0, "o"), (0.7f, "open")),
        Call<FishingHeroSound>(0.6f, static voice => voice.PlayRandomSad()),
    ]);

    /// <summary>
    /// A state is entered from anywhere by its trigger, so the names in FromAny must match those in
    /// States. Two entries listen to Fun, and their order matters: Laughs also asks for Random to
    /// be 0, while ThrowsHat asks for nothing more. With Random at 0 both fit and the first is
    /// meant to win; with 1 only ThrowsHat fits. Swings ends with the body at 8, the head at 4 and
    /// the right arm at 92 degrees, just where IsCaught begins, so the pull runs into the throw. If
    /// Caught doesn't come, Swings goes back to Fishes by itself.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters =
        [
            Parameter.Trigger("Try"), Parameter.Trigger("Sad"), Parameter.Trigger("Swing"), Parameter.Trigger("Caught"),
            Parameter.Trigger("Fun"), Parameter.Trigger(Feast), Parameter.Int("Random"),
        ],
        FromAny =
        [
            new("Tries", "Try"), new("Giggles", "Sad"), new("Swings", "Swing"), new("IsCaught", "Caught"),
            new("Cheers", Feast), new("Laughs", "Fun", "Random == 0"), new("ThrowsHat", "Fun"),
        ],
        States =
        [
            new("Fishes", _fishes), new("Tries", _tries), Once("Giggles", _giggles), Once("Swings", _swings), Once("IsCaught", _caught),
            Once("Laughs", _laughs), Once("ThrowsHat", _throwsHat), Once("Cheers", _cheers),
        ],
    };

    /// <summary>
    /// IslandHeroes.Make gets the machine and the size, and this function to fit out the raccoon.
    /// It relies on a HeroSound, an Animator and a Figure with an "arm-right" being there already;
    /// if one is missing, it throws.
    /// </summary>
    public static MiniGameHero.HeroDatum[] Make() => IslandHeroes.Make(_machine, Size, raccoon =>
    {
        var voice = raccoon.Get<HeroSound>()!;
        // The fishing voice is mixed from the sounds that the hero already has. The list for sad
        // holds laughter, because the clip that asks for it is "giggles", in which he laughs about
        // junk; it does so at 0.6, just before his mouth opens at 0.7. Joy is in two lists, so it
        // can be heard both at a catch and at a cheer.
        raccoon.Add(new FishingHeroSound
        {
            happy = [.. voice.laught, .. voice.joy],
            sad = voice.laught,
            trying = [.. voice.jump, .. voice.headshaking],
            caughtAndPulling = [.. voice.wow, .. voice.joy],
        });
        var moves = raccoon.Get<Animator>()!;
        // Half of the touches give a laugh, the others a flying hat. This plays the state directly
        // and leaves Fun and Random alone, so a trigger set by the game isn't used up. The two
        // names must stay the same as in the machine, and both states find their own way back to
        // Fishes.
        raccoon.Add(new TouchReaction { _reaction = () => moves.PlayFrom(Chance.Half() ? "Laughs" : "ThrowsHat", 0, blend: 0.06f) });
        // An empty object in the palm, hung on the arm so that it turns with it.
        // FishingRodPosition hands out its transform, which therefore follows each clip that moves
        // the arm.
        var paw = raccoon.Get<Figure>()!.Part("arm-right").Add("Rod's place", at: _paw);
        raccoon.Add(new FishingRodPosition { rodPosition = paw.Transform });
    });

    /// <summary>
    /// A state that plays its clip and then blends back into Fishes over 0.25. The transition has
    /// no condition, so no trigger is needed. Build new short acts with this, or he would stay in
    /// their last pose; loops such as Tries are listed without it so that they can go on.
    /// </summary>
    private static MachineState Once(string name, Clip clip) => new(name, clip) { Transitions = [new("Fishes") { Blend = 0.25f }] };
}
