using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>A key frame of the paw that holds the wand: its place at a moment, and how the wand leans then.</summary>
/// <param name="Out">The distance from the middle of the body, in units of the drawing.</param>
/// <param name="Up">The height above the shoulders.</param>
/// <param name="Lean">The angle of the wand, in degrees to the left: at 0 it points up.</param>
internal readonly record struct WandPaw(float Time, float Out, float Up, float Lean)
{
    public const string Arm = "arm-right";

    /// <summary>The part in which the wand turns.</summary>
    public const string Wrist = "wand-wrist";

    /// <summary>How the raccoon holds its wand when nothing else is to be done with it. Movements begin and end so.</summary>
    public static WandPaw Ready(float time) => new(time, 1.5f, -0.12f, -22);

    public HeroPaws Paw => new(Time, Out, Up);

    public static ClipItem[] Hold(params ReadOnlySpan<WandPaw> places)
    {
        var (paws, turns) = (new HeroPaws[places.Length], new Key[places.Length]);
        for (var i = 0; i < places.Length; i++)
        {
            paws[i] = places[i].Paw;
            turns[i] = (places[i].Time, places[i].Lean - paws[i].Turned);
        }
        return [.. HeroPaws.Hold(Arm, paws), Turn(Wrist, turns)];
    }
}
