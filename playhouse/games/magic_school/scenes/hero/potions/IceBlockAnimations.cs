/*
 * Builds the blue potion's three clips and their props. Shivers chills the raccoon, Frozen holds
 * it still while the block cracks, and Thaws throws off the shards, drops the snow and shakes the
 * body; PotionAnimations plays them in that order. Clips and props meet only through the names in
 * the constants, so AddProps must create an object for each name. Static members are initialised
 * from top to bottom, so _shards and _stiff have to stay above Frozen and Thaws, which read them.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon freezes into a block of ice, where only its eyes move. The block cracks, and it shakes itself.</summary>
internal static class IceBlockAnimations
{
    private const string Ice = "potion-ice";
    private const string Crack = "potion-ice-crack-";
    private const string Shard = "potion-ice-shard-";
    private const string Snow = "potion-snow";
    private const string Drops = "potion-ice-drops";
    private const string Breath = "potion-ice-breath";

    /// <summary>
    /// Each entry gives a shard's start, its target, its scale and its turn in flight. The index
    /// completes the object's name, so the first entry drives potion-ice-shard-0, and a new entry
    /// gets both object and flight.
    /// </summary>
    private static readonly (Vector2 From, Vector2 To, float Size, int Turn)[] _shards =
    [
        ((-0.2f, 0.75f), (-0.42f, 0.9f), 1, 200), ((0.2f, 0.8f), (0.4f, 0.95f), 0.8f, -160), ((-0.24f, 0.45f), (-0.55f, 0.5f), 1.2f, 140),
        ((0.24f, 0.5f), (0.56f, 0.6f), 1.1f, -220), ((-0.2f, 0.15f), (-0.46f, 0.25f), 0.9f, 260), ((0.22f, 0.2f), (0.5f, 0.22f), 1, -140),
    ];

    /// <summary>The pose in which the ice came.</summary>
    private static readonly ClipItem[] _stiff =
    [
        Turn("tail", (0, -22)), Scale("tail", (0, 0.92f)),
        .. Arms((0, 38)),
        .. Ears((0, 22)),
        Turn("head", (0, 4)),
        Stretch("body", (0, 1)),
        Scale("eye*", (0, 1.16f)),
        Mouth((0, "o")),
    ];

    public static HeroSoundItem[] Sounds =>
    [
        HeroVoice.Of(HeroSoundType.Potions_InIceStart),
        HeroVoice.Of(HeroSoundType.Potions_InIceIdle),
        HeroVoice.Of(HeroSoundType.Potions_InIceFinish),
    ];

    /// <summary>
    /// The last keys, at 1.12 s, reach the values of _stiff: arms 38, ears 22, head 4, tail -22,
    /// eyes 1.16. Frozen follows without a blend, so changing one side alone would show as a jump.
    /// </summary>
    public static Clip Shivers { get; } = Act("shivers", 1.15f,
    [
        Move(Whole, ToAndFro(1.1f, 14, (-0.005f, 0), (0.005f, 0))),
        .. Arms((0, 0), (0.3f, -34), (1, -34), (1.12f, 38)),
        Stretch("body", (0, 1), (0.3f, 0.95f), (1, 0.95f), (1.12f, 1)),
        Turn("head", [.. ToAndFro(1, 8, -2, 2), (1.12f, 4)]),
        .. Ears((0, 0), (0.3f, 40), (1, 44), (1.12f, 22)),
        Turn("tail", (0, 0), (0.4f, -16), (1, -16), (1.12f, -22)),
        Scale("tail", (1, 1), (1.12f, 0.92f)),
        Scale("eye*", (1, 1), (1.12f, 1.16f)),
        Scale("mouth*", ToAndFro(1, 8, (1, 0.8f), (1.2f, 1.1f))),
        Mouth((0, "sad"), (1.05f, "o")),
        Switch(Breath, (0.35f, true), (1.1f, false)),
        Scale(Breath, (0.35f, 0.2f), (0.7f, 0.7f), (1.1f, 0.9f)),
        Move(Breath, (0.35f, 0, 0), (1.1f, 0.16f, 0.05f)),
        Fade(Breath, (0.35f, 0.9f), (0.7f, 0.8f), (1.1f, 0)),
        ElementReaction.Say(0.02f, HeroSoundType.Potions_InIceStart),
    ]);

    /// <summary>
    /// The body holds still because _stiff gives each part a single key at 0. The closing tremble
    /// starts with the first crack at 1.8 s and lasts 0.6 s, so it ends with the clip.
    /// </summary>
    public static Clip Frozen { get; } = Act("frozen", 2.4f,
    [
        .. _stiff,
        Switch(Ice, (0, true)),
        Scale(Ice, (0, 0.9f, 0.1f), (0.16f, 1.02f, 1.05f), (0.26f, 1, 0.98f), (0.36f, 1)),
        Switch(Snow, (0.16f, true)),
        Scale(Snow, (0.16f, 1, 0), (0.3f, 1, 1.2f), (0.4f, 1)),
        Gaze((0.3f, 0, 0), (0.55f, 0, 0), (0.66f, -1.5f, 0), (0.95f, -1.5f, 0), (1.1f, 1.5f, 0), (1.4f, 1.5f, 0), (1.5f, 0, -1.2f),
            (1.75f, 0, -1.2f), (1.85f, 0, 0.2f)),
        Lids((0, "open"), (0.45f, "closed"), (0.55f, "open"), (1.5f, "closed"), (1.58f, "open")),
        Switch(Crack + 0, (1.8f, true)),
        Switch(Crack + 1, (2.1f, true)),
        Move(Whole, [(1.75f, 0, 0), .. ToAndFro(0.6f, 6, (-0.004f, 0), (0.004f, 0), at: 1.8f)]),
        ElementReaction.Say(0, HeroSoundType.Potions_InIceIdle),
    ]);

    /// <summary>The snow that lay on the block falls on its head.</summary>
    public static Clip Thaws { get; } = Act("thaws", 2.4f,
    [
        .. _shards.SelectMany((shard, i) => Flies(Shard + i, shard.From, shard.To, shard.Size, shard.Turn)),
        Switch(Snow, (0, true), (1.3f, false)),
        Move(Snow, Key.Corner(0, 0), (0.1f, 0.004f, 0.03f), Key.Corner(0.26f, 0.004f) with { Y = -0.025f }, (0.8f, 0.004f, -0.02f),
            (1, 0.24f, 0.08f), (1.3f, 0.46f, -0.4f)),
        Scale(Snow, (0, 1), (0.26f, 0.62f, 1.1f), (0.34f, 0.7f, 0.7f), (0.46f, 0.64f, 0.95f), (0.8f, 0.64f, 0.9f), (1.3f, 0.3f)),
        Turn(Snow, (0.8f, 0), (1.3f, -160)),

        Turn("head", [(0, 4), (0.3f, -2), (0.7f, 0), .. ToAndFro(0.9f, 6, -12, 12, at: 0.75f), (1.8f, 0)]),
        Lift("head", (0.2f, 0), (0.3f, -0.03f), (0.45f, 0)),
        Turn("body", [(0, 0), (0.7f, 0), .. ToAndFro(0.9f, 6, 4, -4, at: 0.75f), (1.8f, 0)]),
        .. Ears([(0, 22), (0.3f, 40), (0.7f, 34), .. ToAndFro(0.9f, 6, 60, 10, at: 0.75f), (1.8f, 0)]),
        .. Arms([(0, 38), (0.2f, 60), (0.6f, 20), .. ToAndFro(0.9f, 6, 50, 20, at: 0.75f), (1.8f, 0)]),
        Turn("tail", [(0, -22), (0.2f, 0), (0.7f, 0), .. ToAndFro(0.9f, 6, 14, -14, at: 0.75f), (1.8f, 0)]),
        Scale("eye*", (0, 1.16f), (0.7f, 1.12f), (0.9f, 1)),
        Gaze((0, 0, 0), (0.3f, 0, 1.4f), (0.7f, 0, 1.4f), (0.8f, 0, 0)),
        Lids((0, "open"), (0.72f, "closed"), (1.66f, "open")),
        Mouth((0, "open"), (0.25f, "o"), (0.72f, "sad"), (1.66f, "open"), (2.3f, null)),
        Switch(Drops, (0.78f, true), (2, false)),
        ElementReaction.Say(0, HeroSoundType.Potions_InIceFinish),
    ]);

    public static void AddProps(Figure raccoon)
    {
        Wear(raccoon, "head", Breath, "potion-puff", at: (0.3f, 0.2f));
        OnFloor(raccoon, Ice, "potion-ice", at: default);
        OnFloor(raccoon, Snow, "potion-snow", at: (-0.14f, 5.92f));
        OnFloor(raccoon, Crack + 0, "potion-ice-crack", at: (-2.1f, 4));
        // Mirrors the same drawing for the second crack. The object must have a SpriteRenderer, or
        // this line throws.
        OnFloor(raccoon, Crack + 1, "potion-ice-crack", at: (2, 3.6f)).Get<SpriteRenderer>()!.FlipX = true;
        for (var i = 0; i < _shards.Length; i++)
            OnFloor(raccoon, Shard + i, "potion-ice-shard", at: default);
        // Inactive until Thaws switches it on at 0.78 s. Counted from there, 0.8 s of emission
        // ends at 1.58 s, within the shake that runs from 0.75 to 1.65 s.
        raccoon.Part("head").Add(Drops, at: (0, 1), new ParticleEmitter
        {
            Sprites = [Content.Art("magic_school/potion-paint-drop")],
            InWorld = false,
            Loops = false,
            Duration = 0.8f,
            Rate = 34,
            Life = (0.35f, 0.55f),
            Shape = new RoundShape { Size = (3.2f, 2.4f), IsHollow = true },
            Speed = (3, 5),
            Size = (0.4f, 0.8f),
            Turn = (0, 360),
            Force = (0, -9),
            StartColor = (Color.Parse("#8fd8f0"), Color.Parse("#d6f1fc")),
        }).Active = false;
    }

    /// <summary>
    /// Uses Wear to make the object, then hands it to the figure's root so that it does not follow
    /// the head's own turns. Each height is lowered by 3.34: the snow's 5.92 becomes 2.58, and the
    /// ice, given default, gets -3.34.
    /// </summary>
    private static SceneObject OnFloor(Figure raccoon, string name, string drawing, Vector3 at)
    {
        var thing = Wear(raccoon, "head", name, drawing, at + (0, -3.34f));
        thing.SetParent(raccoon.SceneObject);
        return thing;
    }

    /// <summary>
    /// Reaches the target's height halfway across, then drops 0.45 below it while fading. The first
    /// shard goes from (-0.2, 0.75) through (-0.31, 0.9) at 0.25 s to (-0.42, 0.45) at 0.7 s, where
    /// its size has halved and it is switched off.
    /// </summary>
    private static ClipItem[] Flies(string name, Vector2 from, Vector2 to, float size, float turn) =>
    [
        Switch(name, (0, true), (0.7f, false)),
        Move(name, (0, from.X, from.Y), (0.25f, (from.X + to.X) / 2, to.Y), (0.7f, to.X, to.Y - 0.45f)),
        Turn(name, (0, 0), (0.7f, turn)),
        Scale(name, (0, size), (0.4f, size), (0.7f, size * 0.5f)),
        Fade(name, (0.45f, 1), (0.7f, 0)),
    ];
}
