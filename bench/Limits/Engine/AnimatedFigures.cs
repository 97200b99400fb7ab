/*
 * Builds 200 figures for FrameTimer to measure, each with twelve sprites and a clip player. One
 * sprite and one clip serve them all.
 */
using Stage;

namespace Bench.Limits;

/// <summary>Two-legged figures that breathe, blink and swing their arms, drawn too.</summary>
internal sealed class AnimatedFigures : ILimit
{
    private const int Figures = 200;

    /// <summary>
    /// Names both the children of a figure and the tracks of the clip, so the two always match.
    /// Twelve parts give 24 tracks, a turn and a lift for each.
    /// </summary>
    private static readonly string[] _parts =
    [
        "tail", "leg-left", "leg-right", "body", "arm-left", "arm-right", "head", "ear-left", "ear-right", "face", "pupil-left",
        "pupil-right",
    ];

    public string Name => $"{Figures} figures of {_parts.Length} animated parts";
    public double Max => 3;
    public string Unit => "ms a frame";

    public double Measure() => FrameTimer.Measure(root =>
    {
        var sprite = FrameTimer.MakeSprite();
        // Its tracks end on the values they begin with, -20 for the turn and 0 for the lift, so
        // the loop closes without a jump.
        var dance = Dance();
        for (var i = 0; i < Figures; i++)
        {
            var figure = root.Add("Figure", at: (i % 20 - 10, i / 20 - 5));
            foreach (var part in _parts)
                figure.Add(part, at: (0, 1), new SpriteRenderer { Sprite = sprite });
            figure.Add(new ClipPlayer()).Play(dance);
        }
    });

    /// <summary>Every part turns and moves.</summary>
    private static Clip Dance() => new("dance", 1,
    [
        .. _parts.Select(part => Clip.Turn(part, (0, -20), (0.5f, 20), (1, -20))),
        .. _parts.Select(part => Clip.Lift(part, (0, 0), (0.3f, 0.2f), (1, 0))),
    ])
    { Loops = true };
}
