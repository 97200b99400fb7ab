namespace Bookmaker;

// Paint, and what paints with it.
public abstract partial class Page
{
    /// <summary>How much larger the pot or brush is that was chosen last.</summary>
    private const float Chosen = 1.22f;

    internal int PaintedPictures { get; set; }

    /// <summary>
    /// Pots, or whatever else gives its color to the finger that touches it. The one that was touched last is larger than the others; at
    /// first that is the first.
    /// </summary>
    protected internal Tap[] PaintPots(string? sound, params (Thing Pot, string Color)[] pots) =>
        ChooseOne(sound, Array.ConvertAll(pots, pot => pot.Pot), Array.ConvertAll(pots, Cue (pot) =>
            new Plain(this, "SetColor", "Start", "Complete").Set("color", (Color32)Color.Parse(pot.Color))));

    /// <summary>Brushes for <see cref="PaintByBrush"/>, of which one is chosen, like <see cref="PaintPots"/>.</summary>
    /// <param name="brushes">Each with its width in pixels, and how well it covers: from 0, a breath of color, to 10.</param>
    protected internal Tap[] Brushes(string? sound, params (Thing Brush, float Width, float Covers)[] brushes) =>
        ChooseOne(sound, Array.ConvertAll(brushes, brush => brush.Brush), Array.ConvertAll(brushes, Cue (brush) =>
            new Plain(this, "SetBrush", "Start").Set("radius", brush.Width / 2).Set("hardness", brush.Covers)));

    /// <summary>
    /// A tap fills any of these with the color of the last pot. They are drawn in white, and what stays as it is lies above.
    /// </summary>
    protected internal Painting Paint(Things things) => Painted(things, byBrush: false);

    /// <summary>Fingers paint on these with the color of the last pot, and the last brush.</summary>
    protected internal Painting PaintByBrush(Things things) => Painted(things, byBrush: true);

    private Painting Painted(Things things, bool byBrush)
    {
        foreach (var thing in things)
            thing.TakeOwnTexture();
        return new(this, things, byBrush);
    }

    private Tap[] ChooseOne(string? sound, Thing[] things, Cue[] choices)
    {
        var larger = Array.ConvertAll(things, thing => Resize(thing, thing.Scale * Chosen, 0.18f, Ease.OutQuad));
        var usual = Array.ConvertAll(things, Order (thing) => Resize(thing, thing.Scale, 0.18f));
        var taps = things.Select((thing, i) => Tap(thing, sound, bounce: 0)
            .With(choices[i], larger[i]).With([.. usual.Where((_, other) => other != i)])).ToArray();
        AtTheStart(choices[0], larger[0]);
        return taps;
    }
}
