namespace Playhouse.Games.Planes;

/// <summary>What a plane leaves behind: bright lines while it is steered, and small things while it cruises.</summary>
/// <param name="Colors">Of its lines, from top to bottom.</param>
/// <param name="Puffs">The drawings of the small things.</param>
internal sealed record PlaneTrail(Color[] Colors, string[] Puffs)
{
    /// <summary>The sorting order, behind all of the plane.</summary>
    public const int Order = -60;

    private const float Width = 0.18f;

    /// <summary>How far behind the plane its lines are drawn, and so behind whatever flies with it.</summary>
    public const float Depth = 0.01f;

    private const float LineSeconds = 1.1f;

    private static readonly Curve _taper = Curve.Through((0, 0.5f), (0.12f, 1), (1, 0));

    public void AddTo(SceneObject plane, Figure figure)
    {
        var main = AddBehind(figure.Part("trail-main"), Depth);
        plane.Add(new TrailController
        {
            _mainTrail = [.. Colors.Select((color, i) => AddLine(main, HeightOf(i), Fading(color)))],
            _coloredTrail = [.. Colors.Select((_, i) => AddLine(main, HeightOf(i), Fading(Color.White)))],
            _topTrail = AddLine(main, HeightOf(-1), Fading(Color.White)),
            _bottomTrail = AddLine(main, HeightOf(Colors.Length), Fading(Color.White)),
            _defaultColor = Fading(Color.White),
            _autopilotParticle = AddPuffs(figure, "Puffs", Puffs, rate: 3),
            _customParticle = AddPuffs(figure, "Finds", [], rate: 9),
        });
    }

    /// <summary>Adds a place behind the plane for lines, which would otherwise be drawn over the faces of friends.</summary>
    public static SceneObject AddBehind(SceneObject part, float depth) =>
        part.Add("Behind", at: (0, 0, depth), new SortingGroup { SortsAtRoot = true });

    /// <summary>One below the other, in units of the drawing.</summary>
    private float HeightOf(int line) => ((Colors.Length - 1) / 2f - line) * Width * 0.9f / PlaneBuilder.Scale;

    private static TrailRenderer AddLine(SceneObject part, float height, Gradient colors)
    {
        var renderer = new TrailRenderer
        {
            Width = Width,
            Widths = _taper,
            Colors = colors,
            Life = LineSeconds,
            Emits = false,
            Order = Order,
        };
        part.Add("Line", at: (0, height), renderer);
        return renderer;
    }

    private static Gradient Fading(Color color) => new(color, color) { Alphas = [(0, 0.95f), (0.5f, 0.8f), (1, 0)] };

    /// <summary>Sizes and speeds are those of the drawing.</summary>
    private static ParticleEmitter AddPuffs(Figure figure, string name, string[] drawings, float rate)
    {
        var puffs = new ParticleEmitter
        {
            Sprites = [.. drawings.Select(drawing => Content.Art($"planes/{drawing}"))],
            PlayOnEnable = false,
            Order = Order,
            Rate = rate,
            Life = (1.6f, 2.6f),
            Size = (2.6f, 4),
            Turn = (-25, 25),
            Spin = (-40, 40),
            Velocity = ((-1, 0.5f), (-0.8f, 1.2f)),
            SizeOverLife = Curve.Through((0, 0.3f), (0.2f, 1), (1, 0.8f)),
            ColorOverLife = new Gradient { Alphas = [(0, 0), (0.1f, 1), (0.7f, 0.9f), (1, 0)] },
        };
        figure.Part("exhaust").Add(name, puffs);
        return puffs;
    }
}
