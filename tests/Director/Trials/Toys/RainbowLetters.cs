using Stage;

namespace Director.Trials.Toys;

/// <summary>Gives each letter of a title the next color, and lets the title pop up whenever it is shown.</summary>
internal sealed class RainbowLetters : Component
{
    internal Color[] _colors = [];

    protected internal override void OnEnable()
    {
        var next = 0;
        foreach (ref var letter in Get<Label>()!.Letters)
            if (letter.Character != ' ')
                letter.Color = _colors[next++ % _colors.Length];

        Tweens.Finish(Transform);
        Transform.Scale = (0.6f, 0.6f, 1);
        Transform.ScaleTo(1, 0.4f).Ease(Ease.OutBack);
    }
}
