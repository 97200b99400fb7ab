using Playhouse.Games.MagicSchool;
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Dressing;

/// <summary>Helpers for the clips of the four heroes. Their measures are those of <see cref="HeroClipBuilder"/>.</summary>
internal static class FriendClipBuilder
{
    /// <summary>An answer covers whatever the hero does by itself, so it begins with all parts as they were drawn.</summary>
    private static readonly ClipItem[] _asDrawn =
    [
        Move(Whole, (0, 0, 0)), Turn(Whole, (0, 0)), Scale(Whole, (0, 1)),
        .. ((string[])["body", "head", "face", "arm*", "leg*", "ear*", "tail", "eye*", "pupil*", "mouth*"])
            .SelectMany(part => (ClipItem[])[Move(part, (0, 0, 0)), Turn(part, (0, 0)), Scale(part, (0, 1))]),
        Lids((0, "open")), Mouth((0, "smile")),
    ];

    public static Clip Reaction(string name, float length, params ReadOnlySpan<ClipItem> lines) =>
        Act(name, length, [.. _asDrawn, .. lines]);

    /// <summary>It goes on until something else happens.</summary>
    public static Clip LongReaction(string name, float length, params ReadOnlySpan<ClipItem> lines) =>
        HeroClipBuilder.Loop(name, length, [.. _asDrawn, .. lines]);

    public static ClipItem Say(float time, string what) => Call<FriendVoice>(time, voice => voice.Say(what));

    /// <summary>It breathes, blinks and wags its tail. Each hero takes another time for it, so that they don't move as one.</summary>
    /// <param name="arms">How far they are away from the body.</param>
    public static Clip Breathing(string name, float seconds, float sway, float arms) => HeroClipBuilder.Loop(name, seconds,
    [
        Stretch("body", ToAndFro(seconds, 2, 1, 1.02f)),
        Lift("head", ToAndFro(seconds, 2, 0, 0.003f)),
        Turn("head", ToAndFro(seconds, 1, -sway / 2, sway / 2)),
        .. Arms(ToAndFro(seconds, 2, arms, arms + 4)),
        Turn("tail", ToAndFro(seconds, 2, sway, -sway * 1.5f)),
        Turn("ear-left", (seconds * 0.6f, 0), (seconds * 0.6f + 0.1f, 9), (seconds * 0.6f + 0.22f, -4), (seconds * 0.6f + 0.4f, 0)),
        Lids((seconds * 0.3f, "closed"), (seconds * 0.3f + 0.13f, null), (seconds * 0.8f, "closed"), (seconds * 0.8f + 0.13f, null)),
    ]);

    /// <summary>It takes 0.6 s until it stands again.</summary>
    public static Clip JumpsForJoy(string name, float height, params ReadOnlySpan<ClipItem> lines) => Reaction(name, 0.75f,
    [
        .. Leap((0.1f, 0.42f, height)),
        Scale("mouth*", (0, 1), (0.15f, 1.25f), (0.6f, 1)),
        Lids((0.1f, "happy")), Mouth((0.04f, "open")),
        Say(0, "jump"),
        .. lines,
    ]);

    /// <summary>It looks at the cloth askance: one brow up, ears aside, a crooked mouth.</summary>
    /// <param name="tilt">The angle of its head, in degrees to the left.</param>
    public static Clip Doubting(string name, float seconds, float tilt, params ReadOnlySpan<ClipItem> lines) => LongReaction(name, seconds,
    [
        Turn("head", ToAndFro(seconds, 1, tilt, tilt * 0.7f)),
        Stretch("body", ToAndFro(seconds, 2, 1, 1.015f)),
        Scale("eye-left", (0, 1.1f, 1.12f)), Scale("eye-right", (0, 1.02f, 0.7f)),
        Scale("mouth*", (0, 0.72f, 0.5f)), Move("mouth*", (0, 0.012f, 0)), Turn("mouth*", (0, 14)),
        Turn("ear-left", (0, 30)), Turn("ear-right", (0, -14)),
        .. lines,
    ]);

    /// <summary>It looks down at itself, from one side and from the other. Then there is about a second left to be glad.</summary>
    public static Clip Admiring(string name, float seconds, params ReadOnlySpan<ClipItem> lines) => Reaction(name, seconds,
    [
        Gaze((0, 0, -1), (0.12f, -0.7f, -1.3f), (0.45f, -0.7f, -1.3f), (0.6f, 0.7f, -1.3f), (0.9f, 0.7f, -1.3f), (1.05f, 0, 0)),
        Lift("head", (0, 0), (0.14f, -0.016f), (0.9f, -0.016f), (1.1f, 0.006f), (1.4f, 0)),
        Turn("head", (0, 0), (0.16f, 9), (0.45f, 9), (0.65f, -9), (0.9f, -9), (1.1f, 0), (1.4f, 5), (seconds - 0.3f, -4), (seconds, 0)),
        Turn("body", (0, 0), (0.16f, -5), (0.45f, -5), (0.65f, 5), (0.9f, 5), (1.1f, 0)),
        .. Ears((0, 0), (0.15f, -10), (1, -10), (1.2f, 8), (seconds, 0)),
        Lids((1.05f, "happy"), (seconds - 0.2f, "open")),
        Mouth((0, "o"), (0.3f, "open"), (seconds - 0.25f, "smile")),
        Say(0.2f, "pleased"),
        .. lines,
    ]);

    /// <summary>Claps with both paws before the hero's chest.</summary>
    public static ClipItem[] Claps(float from, int times, float end)
    {
        const float Round = 0.24f;
        List<HeroPaws> paws = [HeroPaws.Hang(0), HeroPaws.Hang(from - 0.2f)];
        for (var i = 0; i < times; i++)
            paws.AddRange([new(from + i * Round, 0.72f, -0.42f), new(from + (i + 0.5f) * Round, 0.2f, -0.42f)]);
        paws.AddRange([new(from + times * Round, 0.72f, -0.42f), HeroPaws.Hang(end)]);
        return [.. Paws(from - 0.12f, end - 0.05f, [.. paws])];
    }

    /// <summary>Both alike, and before the face where they get there.</summary>
    public static ClipItem[] Paws(float from, float to, params HeroPaws[] paws) =>
        [HeroPaws.Raise(from, to), .. HeroPaws.Hold("arm-left", paws), .. HeroPaws.Hold("arm-right", paws)];
}
