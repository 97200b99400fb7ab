using Playhouse.Core;
using Stage;

namespace Director.Trials;

/// <summary>An evening for wands: each finger draws light, a plane pulls its friends through a loop, and a gift hangs on a rope.</summary>
internal sealed class LinesTrial : Trial
{
    private const int Fingers = 5;
    private const float RoundTime = 16;

    private static readonly Color _night = Color.Parse("#272a54");
    private static readonly Color _dusk = Color.Parse("#a98be0");
    private static readonly Color _moonlight = Color.Parse("#8d92d8");

    /// <summary>Across the sky with a loop, and back above the picture.</summary>
    private static readonly Vector3[] _flight =
    [
        (-12, 1), (-7, 1.6f), (-2, 0.2f), (2.2f, 1.2f), (1.6f, 4), (-1, 3.4f), (-0.2f, 0.8f), (5, 0.2f), (9, 2),
        (11.5f, 5), (9, 7.5f), (-9, 7.5f),
    ];

    private static readonly (string Name, float Scale, string Color)[] _friends =
    [
        ("plane", 0.42f, "#fff6e3"), ("balloon", 0.5f, "#ff9fb6"), ("cupcake", 0.6f, "#6fd3b5"),
        ("strawberry", 0.6f, "#f2645a"), ("star", 0.7f, "#ffd34e"),
    ];

    private static readonly string[] _wandColors = ["#ffd34e", "#ff9fb6", "#6fd3b5", "#8fd3f4", "#ff9d4d"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        var evening = root.Add("Evening", new SortingGroup { Order = -2 });
        AddEvening(evening);
        AddFlight(root, AddGuide(evening));
        AddRope(root);
        for (var finger = 0; finger < Fingers; finger++)
            AddWand(root, finger);
    }

    private static void AddEvening(SceneObject evening)
    {
        evening.Add("Sky", SkyGradient.Make(5.4f, -5.4f, new Gradient((0, _night), (0.8f, _dusk), (1, Color.Parse("#ffc98f")))));
        for (var i = 0; i < 40; i++)
        {
            var star = Dot(Chance.Range(0.03f, 0.09f), Color.White.WithAlpha(0.7f));
            evening.Add("Star", at: (Chance.Range(-9.5f, 9.5f), Chance.Range(-1, 5.3f)), star);
            star.FadeTo(0.15f, Chance.Range(0.8f, 3)).Endless(Loop.BackAndForth);
        }
        evening.Add(Moon.Make(), at: (-7.4f, 3.6f));
        InMoonlight(evening.Add(Figure("round-hill"), at: (0, -4.2f)));
    }

    private static LineRenderer Dot(float width, Color color) => new() { Points = [Vector3.Zero], Width = width, Color = color };

    private static void InMoonlight(SceneObject scenery)
    {
        foreach (var part in scenery.GetAllBelow<SpriteRenderer>())
            part.Color = _moonlight;
    }

    private static CurvedPath AddGuide(SceneObject evening)
    {
        var path = new CurvedPath { Points = _flight, IsClosed = true };
        var guide = new LineRenderer { Sprite = Art("dots"), RepeatsSprite = true, Width = 0.16f, Color = Color.White.WithAlpha(0.45f) };
        guide.OwnMaterial.OffsetTo("_MainTex", (-1, 0), 1.2f).Ease(Ease.Linear).Endless();
        evening.Add("Guide", path, guide);
        for (var i = 0; i <= 200; i++)
            guide.Points.Add(path.At(i / 200f));
        return path;
    }

    private static void AddFlight(SceneObject root, CurvedPath path)
    {
        for (var i = _friends.Length - 1; i >= 0; i--)
        {
            var (name, scale, color) = _friends[i];
            var friend = root.Add(Figure(name, scale), at: _flight[0]);
            friend.Add(new TrailRenderer
            {
                Order = -1,
                Width = 0.5f,
                Widths = Curve.Line((0, 1), (1, 0)),
                Color = Color.Parse(color).WithAlpha(0.6f),
                Life = 1.1f,
            });
            friend.Transform.MoveAlong(path, RoundTime).TurnedAlong().Ease(Ease.Linear).Delay(i * 0.55f).Endless();
        }
    }

    private static void AddRope(SceneObject root)
    {
        Vector3 from = (3.4f, -1.7f), to = (8.2f, -1.8f);
        foreach (var end in new[] { from, to })
            InMoonlight(root.Add(Figure("tree", scale: 0.8f), at: end + new Vector3(0, -1.2f)));

        var gift = root.Add("Present");
        gift.Add("Gift", at: (0, -0.45f), new SpriteRenderer { Sprite = Art("gift") }).Transform.Scale = (0.5f, 0.5f, 1);
        var hemp = Color.Parse("#e6bc8e");
        foreach (var end in new[] { from, to })
            root.Add("Knot", at: end, Dot(0.32f, hemp));
        root.Add("Rope", at: (from + to) / 2,
            new LineRenderer { IsInWorld = true, Width = 0.12f, Color = hemp },
            new BoxCollider { Size = (5, 2.6f), Offset = (0, -1) },
            new SlackRope { _from = from, _to = to, _load = gift.Transform });
    }

    private static void AddWand(SceneObject root, int finger)
    {
        var color = Color.Parse(_wandColors[finger]);
        var glow = new TrailRenderer
        {
            Order = 1,
            Emits = false,
            Sprite = Art("glow"),
            Width = 1.2f,
            Widths = Curve.Line((0, 1), (1, 0.1f)),
            Colors = new Gradient((0, Color.White), (0.2f, color), (1, color.WithAlpha(0))),
            Life = 1.6f,
        };
        var wand = root.Add("Wand " + finger, glow, new MagicWand { _finger = finger, _light = glow });
        wand.Add("Picture", at: (-0.24f, -0.31f), new SpriteRenderer { Sprite = Art("wand"), Order = 2 });
    }
}
