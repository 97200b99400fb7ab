using static Stage.Clip;

namespace Playhouse.Games.Vehicles;

/// <summary>
/// How a hero sits in his vehicle, and what he moves from there. Angles are degrees to the left: his right arm, as the viewer sees it,
/// rises from 0 to 150, the left one from 0 to -150. Ways are shares of his height.
/// </summary>
/// <param name="arms">Where his arms are, until a movement says otherwise.</param>
public sealed class SeatedClipBuilder(params ClipItem[] arms) : ICopiedByReference
{
    public Clip Act(string name, float length, params ReadOnlySpan<ClipItem> lines) =>
        new(name, length, [.. arms, .. lines]) { ForFigures = true };

    public Clip Loop(string name, float length, params ReadOnlySpan<ClipItem> lines) =>
        new(name, length, [.. arms, .. lines]) { ForFigures = true, Loops = true };

    /// <summary>Lets an arm that rises beside his large head grow, and start farther out.</summary>
    public static ClipItem[] Reach(string arm) =>
    [
        Scale(arm, (0, 1.3f, 1.6f)),
        Move(arm, (0, arm == "arm-left" ? -0.035f : 0.035f, -0.01f)),
    ];
}
