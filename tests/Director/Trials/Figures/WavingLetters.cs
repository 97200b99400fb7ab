using Stage;

namespace Director.Trials;

/// <summary>A wave runs through the letters of a text.</summary>
internal sealed class WavingLetters : Component
{
    internal float _height = 9;

    protected internal override void OnLateFrame()
    {
        var at = Clock.Time * 4;
        foreach (ref var letter in Get<Label>()!.Letters)
        {
            letter.Offset.Y = MathF.Sin(at) * _height;
            letter.Angle = MathF.Cos(at) * 5;
            at -= 0.55f;
        }
    }
}
