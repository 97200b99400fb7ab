using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>Helpers for the sailor's clips. The boat's side hides his paws while they rest.</summary>
internal static class SailorClipBuilder
{
    private static readonly SeatedClipBuilder _aboard = new();

    /// <summary>What he does as the heroes of all vehicles do it.</summary>
    public static SeatedHeroAnimations Common { get; } = new(_aboard);

    public static Clip Act(string name, float length, params ReadOnlySpan<ClipItem> lines) => _aboard.Act(name, length, lines);

    public static Clip Loop(string name, float length, params ReadOnlySpan<ClipItem> lines) => _aboard.Loop(name, length, lines);
}
