using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>What the pepper mill does by itself: a joint leads it about.</summary>
internal static class PepperMillAnimations
{
    public static Clip Shaken { get; } = new("shaken", 0.5f,
        Turn("head", (0, 0), (0.1f, 9), (0.22f, -8), (0.34f, 5), (0.5f, 0)),
        Show("eyes", (0, "shut"), (0.45f, null)),
        Show("mouth", (0, "laugh"), (0.45f, null)));
}
