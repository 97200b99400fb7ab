using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A buoy who rings its bell, in the harbor and out at sea.</summary>
internal static class BellBuoy
{
    public static Clip Floats { get; } = new("floats", 4,
        Turn("bell", ToAndFro(4, 2, -3, 3)),
        Show("lids", (1.8f, "closed"), (1.95f, null), (3.6f, "closed"), (3.75f, null)))
    { Loops = true, StaggersStart = true };

    /// <summary>The harbor's has a voice of its own.</summary>
    private static readonly Clip _rings = Ring(Call<SingleSound>(0, static voice => voice.PlaySingleSoundInRange()));

    public static SceneObject Make() => HarborFriend.InWater("Bell buoy", "bell-buoy", HarborFriend.Sound("buoy-bell"), Floats, _rings);

    /// <param name="also">What happens meanwhile.</param>
    public static Clip Ring(params ReadOnlySpan<ClipItem> also) => new("rings", 1.8f,
    [
        Turn("bell", (0, 0), (0.1f, 15), (0.35f, -15), (0.6f, 14), (0.85f, -12), (1.1f, 9), (1.35f, -5), (1.6f, 2), (1.8f, 0)),
        Turn(Whole, (0, 0), (0.2f, -7), (0.6f, 6), (1, -4), (1.4f, 2), (1.8f, 0)),
        Show("mouth", (0, "open"), (1.5f, null)),
        Show("lids", (0, "happy"), (1.5f, null)),
        .. also,
    ]);
}
