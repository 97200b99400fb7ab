/*
 * Turns the ease functions of TweenUI into a wall of cards, one per enum value. Build hangs the
 * ropes and loops over the enum, using the numeric value to choose column, rope, toy and color.
 * Card samples the ease function into a line and hands the toy to an EaseCard, which moves it over
 * the same rectangle. Line and toy agree only while both use EaseCard.Plot. A tap reaches the
 * card's TouchReaction, which calls Nudge.
 */
using System.Text.RegularExpressions;
using Director.Trials.Pegged;
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials;

/// <summary>
/// A card for each ease on three washing lines, a family in each column. A toy rides each curve, and anew when it is tapped.
/// </summary>
internal sealed class EasesTrial : Trial
{
    private const int CurvePoints = 120;

    private static readonly float[] _ropes = [5.12f, 2.32f, -0.48f];

    private static readonly (string Toy, string Color)[] _families =
    [
        ("ball", "#3fa7d6"), ("apple", "#8ccf5a"), ("star", "#a98be0"), ("strawberry", "#6fd3b5"), ("flower", "#ff9d4d"),
        ("cupcake", "#5fb4e0"),
        ("crown", "#f2645a"), ("mushroom", "#8ccf5a"), ("ball", "#ff9fb6"), ("gift", "#f0a92e"), ("star", "#3fab8d"),
    ];

    protected internal override void Build(SceneObject root)
    {
        Yard.Add(root);
        Yard.AddPlants(root, 0.4f, ("sunflower", -8.5f, -5.1f), ("tulip", -7.6f, -4.9f), ("bluebell", -2.9f, -5), ("tulip", -2.1f, -5.15f),
            ("tulip", 2.3f, -4.9f), ("sunflower", 3.1f, -5.15f), ("bluebell", 7.6f, -5.1f), ("tulip", 8.5f, -4.9f));
        foreach (var (name, x) in new[] { ("panda", -4.4f), ("penguin", 0), ("tiger", 4.6f) })
            Yard.AddAnimal(root, name, foot: (x, -5.15f), size: 0.29f);

        foreach (var y in _ropes)
            Yard.AddRope(root, y);
        foreach (var ease in Enum.GetValues<TweenUI.EaseType>())
        {
            // The enum's numbers set the place: value 7 gives column 2 and row 1, so x is (2 - 5)
            // * 1.72 = -5.16 on the rope at 2.32. Eleven families on three ropes hold values up to
            // 32.
            var (column, row) = Math.DivRem((int)ease, _ropes.Length);
            root.Add(Card(ease, _families[column].Toy, Color.Parse(_families[column].Color)), at: ((column - 5) * 1.72f, _ropes[row]));
        }
    }

    private static SceneObject Card(TweenUI.EaseType ease, string toyName, Color color)
    {
        var card = new SceneObject(ease.ToString(), new SpriteRenderer { Sprite = Art("card-pegged") });
        var function = TweenUI.GetEaseFunction(ease);
        var shares = Enumerable.Range(0, CurvePoints + 1).Select(i => (float)i / CurvePoints);
        card.Add("Curve",
            new LineRenderer { Points = [.. shares.Select(t => EaseCard.Plot.PointAt((t, function(t))))], Width = 0.06f, Color = color });

        var toy = card.Add("Toy", new SpriteRenderer { Sprite = Art(toyName) }).Transform;
        toy.Scale = (0.22f, 0.22f, 1);
        // The lookahead keeps InOut together: easeInOutSine breaks into easeInOut and Sine,
        // easeInSine into easeIn and Sine, and a name without In or Out stays whole.
        card.Add("Name", at: (0, -2.17f), new SceneObject("Words", new Label
        {
            Text = Regex.Replace(card.Name, "(?<=In|Out)(?!Out)", "\n"),
            FontSize = 24,
            LineSpacing = 0.82f,
            Color = Color.Parse("#5b4048"),
            TakesPointers = false,
        }));

        var rider = card.Add(new EaseCard { _ease = ease, _toy = toy });
        card.Add(new TouchReaction { _sound = Sound("boing"), _reaction = rider.Nudge });
        return card;
    }
}
