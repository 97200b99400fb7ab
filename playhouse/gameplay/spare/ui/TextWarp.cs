namespace Playhouse.Gameplay;

/// <summary>Bends a line of text along a curve, letter by letter.</summary>
internal static class TextWarp
{
    // The curve's slope is measured over this share of the text's width.
    private const float SlopeStep = 0.0001f;

    public static Curve Arch() => new((0, 0), (0.5f, 1), (1, 0));

    /// <summary>Waits until the label has letters and bends them, once: another text is straight again.</summary>
    /// <param name="curve">From 0 at the text's left end to 1 at its right.</param>
    /// <param name="scale">Pixels for each letter of the text where the curve is 1, so that short and long texts arch alike.</param>
    public static IEnumerator<Wait> Bend(Label label, Curve curve, float scale)
    {
        while (label.Letters.IsEmpty)
            yield return Wait.NextFrame;
        BendLetters(label, curve, scale * label.Letters.Length);
    }

    private static void BendLetters(Label label, Curve curve, float height)
    {
        var (left, right) = SidesOf(label);
        if (right <= left)
            return;
        foreach (ref var letter in label.Letters)
        {
            var share = (letter.Foot.X - left) / (right - left);
            var rise = curve.At(share + SlopeStep) - curve.At(share);
            // The curve stands on the letter's baseline, counted from the pivot: a line off the pivot moves as far again.
            letter.Offset = (0, letter.Foot.Y + curve.At(share) * height);
            letter.Angle = MathF.Atan2(rise * height, SlopeStep * (right - left)) * Calc.ToDegrees;
        }
    }

    private static (float Left, float Right) SidesOf(Label label)
    {
        var (left, right) = (float.MaxValue, float.MinValue);
        foreach (var line in label.Lines)
            foreach (var letter in label.Letters[line.First..line.End])
                (left, right) = (MathF.Min(left, letter.Cell.X), MathF.Max(right, letter.Cell.Right));
        return (left, right);
    }
}
