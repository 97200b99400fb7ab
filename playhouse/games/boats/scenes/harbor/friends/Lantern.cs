using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The lantern at the end of the pier, which creaks in the wind and flares up when it is touched.</summary>
internal static class Lantern
{
    private static readonly Clip _hangs = new("hangs", 3,
        Turn("lamp", ToAndFro(3, 1, -3, 3)),
        Scale("glow", ToAndFro(3, 3, 0.95f, 1.08f)))
    { Loops = true, StaggersStart = true };

    private static readonly Clip _swings = new("swings", 2,
        Call<SingleSound>(0, static voice => voice.PlaySingleSoundInRange()),
        Turn("lamp", (0, 0), (0.2f, 12), (0.6f, -11), (1, 8), (1.4f, -5), (1.8f, 2), (2, 0)),
        Scale("glow", (0, 1), (0.2f, 1.7f), (1, 1.4f), (2, 1)));

    public static SceneObject Make() => HarborFriend.OnPier("Lantern", "lantern", HarborFriend.Sound("lantern-creak"), _hangs, _swings);
}
