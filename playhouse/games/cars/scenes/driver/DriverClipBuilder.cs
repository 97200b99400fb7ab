using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>Helpers for the driver's clips, in which his paws rest on the wheel.</summary>
internal static class DriverClipBuilder
{
    /// <summary>Both paws at the wheel.</summary>
    private static readonly SeatedClipBuilder _atTheWheel = new(
        Turn("arm-left", (0, 84)), Scale("arm-left", (0, 1.1f)),
        Turn("arm-right", (0, 60)), Scale("arm-right", (0, 1)));

    /// <summary>What he does as the heroes of all vehicles do it.</summary>
    public static SeatedHeroAnimations Common { get; } = new(_atTheWheel);

    public static Clip Act(string name, float length, params ReadOnlySpan<ClipItem> lines) => _atTheWheel.Act(name, length, lines);

    public static Clip Loop(string name, float length, params ReadOnlySpan<ClipItem> lines) => _atTheWheel.Loop(name, length, lines);
}
