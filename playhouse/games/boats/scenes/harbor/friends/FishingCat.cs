/*
 * Makes a cat that idles with rod, line and tail in a 6-second loop, and has two clips for a
 * catch, alike but for what hangs on the line. The cat's two sounds sit in one PassiveObjectSound,
 * and the clips ask for them by number.
 */
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A cat with a fishing rod. What it pulls out may be a fish.</summary>
internal static class FishingCat
{
    /// <summary>
    /// Meow and Purr are positions in audioClipCategories in Make, so the order there has to match
    /// these numbers.
    /// </summary>
    private const int Meow = 0;
    private const int Purr = 1;

    /// <summary>
    /// The head holds still between equal keys, as at -5 from 2.3 to 3.6 seconds, and is back at 0
    /// by 5, ready for the next round.
    /// </summary>
    private static readonly Clip _fishes = new("fishes", 6,
        Turn("tail", ToAndFro(6, 3, -5, 9)),
        Turn("rod", ToAndFro(6, 2, 0, -2.5f)),
        Turn("line", ToAndFro(6, 3, -3, 3)),
        Turn("head", (0, 0), (2, 0), (2.3f, -5), (3.6f, -5), (4, 2), (5, 0)),
        Show("lids", (1, "closed"), (1.15f, null), (3.9f, "closed"), (4.05f, null), (4.3f, "closed"), (4.45f, null)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// The purr is called at 0.1 seconds and waits another 0.9, so it is heard about 1 second into
    /// the catch, well after the meow has begun.
    /// </summary>
    public static SceneObject Make() => HarborFriend.OnPier("Cat", "harbor-cat", new PassiveObjectSound
    {
        audioClipCategories =
        [
            new() { audioClips = [Content.Sound("cat-meow")] },
            new() { audioClips = [Content.Sound("cat-purr")], useDelay = true, delay = 0.9f },
        ],
    }, _fishes, Catches("fish"), Catches("boot"));

    /// <summary>
    /// The given word serves both as the end of the clip's name and as the drawing shown in
    /// "catch", so a new catch needs a drawing of that name. It appears at 0.16 seconds, just as
    /// the rod swings up from its dip at 0.1, and goes at 2.1, before rod and line are back at rest
    /// at 2.3.
    /// </summary>
    private static Clip Catches(string what) => new($"catches-{what}", 2.4f,
        Call<PassiveObjectSound>(0, static voice => voice.PlaySound(Meow)),
        Call<PassiveObjectSound>(0.1f, static voice => voice.PlaySound(Purr)),
        Turn("rod", (0, 0), (0.1f, -9), (0.4f, 24), (1.8f, 20), (2.3f, 0)),
        Turn("line", (0, 0), (0.15f, 6), (0.45f, -42), (0.75f, 10), (1.05f, -30), (1.35f, -8), (1.7f, -22), (2.3f, 0)),
        Show("catch", (0.16f, what), (2.1f, null)),
        Turn("head", (0, 0), (0.35f, -8), (1.8f, -8), (2.2f, 0)),
        Turn("tail", ToAndFro(2.1f, 4, 0, 24)),
        Show("lids", (0.5f, "happy"), (1.9f, null)));
}
