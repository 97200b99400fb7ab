using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>
/// What the driver's movements share. Angles are degrees to the left: his right arm, as the viewer sees it, rises from 0 to 150,
/// the left one from 0 to -150. Ways are shares of his height.
/// </summary>
internal static class DriverPose
{
    /// <summary>Both paws at the wheel, until a later line says otherwise.</summary>
    private static readonly ClipItem[] _atTheWheel =
    [
        Turn("arm-left", (0, 84)), Scale("arm-left", (0, 1.1f)),
        Turn("arm-right", (0, 60)), Scale("arm-right", (0, 1)),
    ];

    public static Clip Act(string name, float length, params ReadOnlySpan<ClipItem> lines) =>
        new(name, length, [.. _atTheWheel, .. lines]) { ForFigures = true };

    public static Clip Loop(string name, float length, params ReadOnlySpan<ClipItem> lines) =>
        new(name, length, [.. _atTheWheel, .. lines]) { ForFigures = true, Loops = true };

    /// <summary>For arms that rise beside his large head: they grow, and start farther out.</summary>
    public static ClipItem[] Reach(string arm) =>
    [
        Scale(arm, (0, 1.3f, 1.6f)),
        Move(arm, (0, arm == "arm-left" ? -0.035f : 0.035f, -0.01f)),
    ];
}
