/*
 * Makes an octopus that sways in a 5-second loop and, for a touch, ducks, waits and pops up again.
 * The hiding clip starts both sounds near its beginning, and the delay set in Make holds the
 * giggle back until the head returns, so clip and sounds have to be timed together.
 */
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>An octopus in a barrel, who hides and comes out giggling.</summary>
internal static class NetOctopus
{
    /// <summary>
    /// Plop and Giggle are positions in audioClipCategories in Make; their order has to match.
    /// </summary>
    private const int Plop = 0;
    private const int Giggle = 1;

    /// <summary>
    /// The arms make three rounds and two, so they do not wave in step, yet both are back at their
    /// start when the loop closes.
    /// </summary>
    private static readonly Clip _looks = new("looks", 5,
        Lift("head", ToAndFro(5, 2, -0.05f, 0.06f)),
        Turn("head", ToAndFro(5, 1, -3, 3)),
        Turn("arm-a", ToAndFro(5, 3, -6, 8)),
        Turn("arm-b", ToAndFro(5, 2, 8, -8)),
        Show("lids", (0.9f, "closed"), (1.05f, null), (3.4f, "closed"), (3.55f, null)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// The head is down and squashed from 0.16 to 0.6 seconds, then shoots up to 0.34 at 0.8 and
    /// settles lower. The lid is thrown open to -38 at that same 0.8, and the arms begin to wave
    /// there, so these keys have to be moved together. Eyes and mouth change at 0.62, as the rise
    /// begins.
    /// </summary>
    private static readonly Clip _hides = new("hides", 1.9f,
        Call<PassiveObjectSound>(0, static voice => voice.PlaySound(Plop)),
        Call<PassiveObjectSound>(0.05f, static voice => voice.PlaySound(Giggle)),
        Lift("head", (0, 0), (0.16f, -0.5f), (0.6f, -0.5f), (0.8f, 0.34f), (0.95f, 0.2f), (1.6f, 0.24f), (1.85f, 0)),
        Scale("head", (0, 1, 1), (0.16f, 0.9f, 0.5f), (0.6f, 0.9f, 0.5f), (0.8f, 1, 1)),
        Scale("lid", (0, 1, 1), (0.16f, 1.1f, 2), (0.6f, 1.1f, 2), (0.8f, 1, 1)),
        Turn("lid", (0, 0), (0.6f, 0), (0.8f, -38), (1, -20), (1.2f, -30), (1.6f, -24), (1.85f, 0)),
        Turn("arm-a", [(0, 0), (0.16f, 30), (0.6f, 30), .. ToAndFro(0.9f, 3, -30, 12, at: 0.8f), (1.85f, 0)]),
        Turn("arm-b", [(0, 0), (0.16f, -30), (0.6f, -30), .. ToAndFro(0.9f, 3, 30, -12, at: 0.8f), (1.85f, 0)]),
        Stretch(Whole, (0, 1), (0.1f, 0.93f), (0.25f, 1.02f), (0.7f, 0.95f), (0.85f, 1.04f), (1, 1)),
        Show("lids", (0, "closed"), (0.62f, "happy"), (1.7f, null)),
        Show("mouth", (0.62f, "open"), (1.7f, null)));

    /// <summary>
    /// Called at 0.05 seconds and delayed by 0.65, the giggle comes at about 0.7, in the middle of
    /// the rise. A longer stay below needs a longer delay.
    /// </summary>
    public static SceneObject Make() => HarborFriend.OnPier("Octopus", "net-octopus", new PassiveObjectSound
    {
        audioClipCategories =
        [
            new() { audioClips = [Content.Sound("octopus-plop")] },
            new() { audioClips = [Content.Sound("octopus-giggle")], useDelay = true, delay = 0.65f },
        ],
    }, _looks, _hides);
}
