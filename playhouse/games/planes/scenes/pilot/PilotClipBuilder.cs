using Playhouse.Games.Vehicles;
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Vehicles.SeatedClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Helpers for the pilot's clips. The plane's side hides his paws while they rest.</summary>
internal static class PilotClipBuilder
{
    /// <summary>From his forehead down to his eyes, as a share of his height.</summary>
    private const float GogglesWay = 120 / 700f;

    private static readonly SeatedClipBuilder _aboard = new();

    /// <summary>What he does as the heroes of all vehicles do it.</summary>
    public static SeatedHeroAnimations Common { get; } = new(_aboard);

    public static Clip Act(string name, float length, params ReadOnlySpan<ClipItem> lines) => _aboard.Act(name, length, lines);

    public static Clip Loop(string name, float length, params ReadOnlySpan<ClipItem> lines) => _aboard.Loop(name, length, lines);

    /// <summary>Puts the goggles over his eyes.</summary>
    public static ClipItem[] GogglesOn() => [Lift("goggles", (0, -GogglesWay)), Show("lenses", (0, "down"))];

    /// <summary>Turns both arms, mirrored: 0 hangs down, 90 is out to the side, 150 up.</summary>
    public static ClipItem[] Arms(params ReadOnlySpan<Key> keys) =>
        [Turn("arm-left", Times(keys, -1)), .. Reach("arm-left"), Turn("arm-right", keys), .. Reach("arm-right")];

    /// <summary>His cap and what is on it slip.</summary>
    public static ClipItem Cap(params ReadOnlySpan<Key> keys) => Lift("hat", keys);
}
