using Stage;

namespace Director.Trials;

/// <summary>A striped flag on its pole. The wind writes its mesh anew in every frame.</summary>
internal sealed class Flag : Component
{
    private const int Columns = 24;

    internal float _length = 2.6f;
    internal float _height = 1.5f;
    internal Color32[] _stripes = [Color.Parse("#ff9fb6"), Color.Parse("#ffd34e"), Color.Parse("#6fd3b5")];

    private readonly Mesh _mesh = new();

    protected internal override void OnWake()
    {
        SceneObject.Add(new MeshRenderer { Mesh = _mesh });
        SceneObject.Add(new PolygonRenderer
        {
            Points = [(-0.08f, 0), (0.08f, 0), (0.08f, 5), (0, 5.1f), (-0.08f, 5)],
            Color = Color.Parse("#9a6539"),
        });
    }

    protected internal override void OnFrame()
    {
        _mesh.Clear();
        for (var stripe = 0; stripe < _stripes.Length; stripe++)
            for (var column = 0; column <= Columns; column++)
            {
                var share = (float)column / Columns;
                var wave = MathF.Sin(share * 7 - Clock.Time * 5) * share * 0.22f;
                var light = 1 - 0.125f * share * (1 + MathF.Cos(share * 7 - Clock.Time * 5));
                Color color = _stripes[stripe];
                var low = _mesh.Add(At(share, stripe, wave, color * light));
                _mesh.Add(At(share, stripe + 1, wave, color * light));
                if (column > 0)
                    _mesh.AddQuad(low - 2, low - 1, low + 1, low);
            }
    }

    private MeshVertex At(float share, int stripe, float wave, Color color) =>
        new((share * _length, 4.8f - _height * stripe / _stripes.Length + wave)) { Color = color.WithAlpha(1) };
}
