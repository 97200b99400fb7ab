namespace Playhouse.Games.MagicSchool;

/// <summary>What the wands fill the hall with. It is hidden until then.</summary>
internal static class HallMagic
{
    public static SceneObject Make() => new("Magic",
        MagicFrogs.Make(),
        MagicButterflies.Make(),
        MagicBalloons.Make(),
        MagicBubbles.Make(),
        MagicGhosts.Make(),
        MagicFireworks.Make(),
        MagicWhirlwind.Make(),
        MagicLines.Make());
}
